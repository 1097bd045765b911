/*
 * Checks which of a product's picture fields wins, passing 'fallback.jpg' so that it can be told
 * apart from the placeholder in `settings`.
 */
import type { ProductPictures } from '../types/catalogue';
import { getImageFromProduct } from './productImage';
import { settings } from './settings';

// An empty list ends in the placeholder although `img_prod` is set, while '{}' strips to an empty
// text and falls through.
test.each<[ProductPictures, string]>([
  [{ img_url: '{a.jpg,b.jpg}', img_prod: 'd.jpg' }, 'a.jpg'],
  [{ img_url: 'a.jpg' }, 'a.jpg'],
  [{ img_url: ['c.jpg', 'b.jpg'] }, 'c.jpg'],
  [{ img_url: [], img_prod: 'd.jpg' }, settings.NO_PHOTO_URL],
  [{ img_url: '{}', img_prod: 'd.jpg' }, 'd.jpg'],
  [{ img_url: null, foto_url: [{ url: 'd.jpg' }] }, 'd.jpg'],
  [{ foto_url: [], img_prod: 'e.jpg' }, 'e.jpg'],
  [{}, 'fallback.jpg'],
])('%j shows %s', (product, address) => {
  expect(getImageFromProduct(product, 'fallback.jpg')).toBe(address);
});
