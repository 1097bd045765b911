/*
 * Checks that overlapping writes end with the last text, and that a record survives a stop at
 * either point of its replacement, which the tests imitate by placing the files themselves.
 */
import { File, Paths } from 'expo-file-system';
import { getItem, removeItem, setItem } from './fileStore';

const file = (name: string) => new File(Paths.document, name);

// Writing takes a moment, as on a phone.
jest.spyOn(File.prototype, 'write').mockImplementation(async function (this: File, content) {
  await new Promise(done => setTimeout(done, 5));
  this.writeSync(content);
});

test('writes close together leave the last one', async () => {
  // The first text is longer, so remains of it would show if the two writes mixed in one draft.
  await Promise.all([setItem('record', 'a'.repeat(9)), setItem('record', 'b')]);
  expect(await getItem('record')).toBe('b');
  await removeItem('record');
  expect(await getItem('record')).toBeNull();
});

test.each([
  ['while the new record was written', true, 'old'],
  ['between removing the old record and placing the new one', false, 'new'],
])('a stop %s loses nothing', async (_when, oldIsThere, expected) => {
  await setItem('record', 'old');
  file('record.new.json').writeSync('new');
  if (!oldIsThere) file('record.json').delete();
  expect(await getItem('record')).toBe(expected);
  // A leftover draft must not block the next write either.
  await setItem('record', 'next');
  expect(await getItem('record')).toBe('next');
});
