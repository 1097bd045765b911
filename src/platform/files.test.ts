/*
 * Runs keeping and forgetting on real files, to show which entries of the cache go and which stay.
 */
import { File, Paths } from 'expo-file-system';
import { forgetPicked, keepPicked } from './files';

test('forgetting picked files also deletes their originals and opened PDFs, but nothing else from the cache', async () => {
  const [photo, original, document, other] = [
    'ImageManipulator/1.jpg',
    'ImagePicker/1.heic',
    '5ba93c9db0cff93f52b521d7420e43f6eda2784f.pdf',
    'http-cache/journal',
  ].map(path => {
    const file = new File(Paths.cache, path);
    file.create({ intermediates: true });
    return file;
  });
  const kept = new File(await keepPicked(photo.uri));
  expect(kept.exists).toBe(true);
  await forgetPicked();
  // The journal stays because its folder, `http-cache`, doesn't match the pattern for leftovers.
  expect([kept, original, document, other].map(({ exists }) => exists)).toEqual([false, false, false, true]);
});
