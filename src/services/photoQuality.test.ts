/*
 * Checks the verdict on measured qualities by itself, and then the whole check of a photo with
 * real JPEGs against the local services. The steps of the second test build on each other: they
 * share the key-value store and the recorded requests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { checkImageQuality, isPoorPhoto } from './photoQuality';

const services = localServices();

test.each([
  ['blur', 0.5, 0.51],
  ['noise', 0.5, 0.51],
  ['sharpness', 0.5, 0.49],
  ['contrast', 0.5, 0.49],
  ['brightness', 0.2, 0.19],
  ['brightness', 0.8, 0.81],
])('a photo passes with %s %d and fails with %d', (name, good, poor) => {
  // The limits themselves still pass, since the comparisons are strict: a blur of 0.5 at the rate
  // 0.5 is good, 0.51 isn't.
  expect(isPoorPhoto([{ name, value: good }], 0.5)).toBe(false);
  // `paper` has no rule, so its 0 must neither count as poor nor hide the poor value after it.
  expect(
    isPoorPhoto(
      [
        { name: 'paper', value: 0 },
        { name, value: poor },
      ],
      0.5,
    ),
  ).toBe(true);
});

test('a dark photo is refused, and the outside service gets no token', async () => {
  const { default: sharp } = await import('sharp');
  const photo = async (level: number) =>
    (
      await sharp({
        create: { width: 9, height: 9, channels: 3, background: { r: level, g: level, b: level } },
      })
        .jpeg()
        .toBuffer()
    ).toString('base64');

  // After the clear no quality rate is stored, so even a nearly black photo passes and no request
  // goes out.
  await AsyncStorage.clear();
  await setItem('@Saluvia: access_token', 'secret');
  expect(await checkImageQuality(await photo(5))).toBe(true);
  expect(services.current.requests).toEqual([]);

  await setItem('@Saluvia: image_quality_rate', '0.5');
  expect(await checkImageQuality(await photo(5))).toBe(false);
  expect(await checkImageQuality(await photo(128))).toBe(true);
  expect(services.current.requests[0].authorization).toBe(`Key ${'0'.repeat(32)}`);

  // An empty body has no `outputs`, so reading it throws, and the photo that was refused above now
  // passes.
  services.current.addFault({ ...services.current.requests[0], status: 200, body: {} });
  expect(await checkImageQuality(await photo(5))).toBe(true);
});
