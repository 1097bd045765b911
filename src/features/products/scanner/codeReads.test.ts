import { CodeReads } from './codeReads';

test('a code counts only once until it has left the picture', () => {
  const reads = new CodeReads();
  const at = (...times: number[]) => times.map(time => reads.isNew('789', time));
  expect(at(0, 300, 1900, 3000)).toEqual([true, false, false, false]);
  expect(at(5100)).toEqual([true]);

  // The user comes back from the product's page after a minute, with the same code still in the picture.
  reads.lookAgain(65_000);
  expect(at(65_300)).toEqual([false]);
  reads.forget('789');
  expect(at(65_600)).toEqual([true]);
});

test('two codes in one picture count once each', () => {
  const reads = new CodeReads();
  expect(['a', 'b', 'a', 'b'].map((code, place) => reads.isNew(code, place * 300))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
