/*
 * Checks how replies of the oldest and the newer services are told apart by their fields, and that
 * reading data is stricter than confirming a change.
 */
import { checkDone, Refusal, readReply } from './replies';

test.each([
  ['the oldest service', { st: 0, ms: 'ok', dd: [1] }, [1]],
  ['its status as a text', { st: '0', dd: [1] }, [1]],
  ['a newer service', { success: true, data: { a: 1 } }, { a: 1 }],
])('returns the data of a reply: %s', (_, reply, data) => {
  expect(readReply(reply)).toEqual(data);
});

test.each([
  ['the oldest service', { st: 1, ms: 'Senha errada', dd: [1] }],
  ['a newer service', { success: false, message: { description: 'Senha errada' } }],
])('throws a refusal with its reason: %s', (_, reply) => {
  // Given an error object, `toThrow` compares its message.
  expect(() => readReply(reply)).toThrow(new Refusal('Senha errada'));
});

test.each([['<html>Entre na rede do hotel</html>'], [{}], [null], ['']])(
  '%j is an unreadable reply',
  reply => {
    expect(() => readReply(reply)).toThrow('The reply can’t be read');
  },
);

// An empty reply or {} passes here, although `readReply` rejects both. The line break before
// '<html>' is trimmed, so that the page is still recognised.
test('a change counts as done unless it was refused, or never reached the service', () => {
  for (const reply of ['', null, {}, { st: 0 }, { success: true }])
    expect(() => checkDone(reply)).not.toThrow();
  for (const reply of ['\n<html>', { st: 1 }, { success: false }]) expect(() => checkDone(reply)).toThrow();
});
