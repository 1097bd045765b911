/*
 * Checks that `sendRating` fails exactly when the rating wasn't saved. The last row is the special
 * one: the answer is lost after saving, so only reading the order again can reveal the success.
 */
import type { Fault } from '../../../../sandbox/control';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { sendRating } from './sendRating';

const services = localServices();

test.each<[string, Partial<Fault>, 'resolves' | 'rejects']>([
  ['is refused', { body: { st: 1, ms: 'Este pedido não pode ser avaliado.' } }, 'rejects'],
  ['gets the sign-in page of a network', { body: '<html>' }, 'rejects'],
  ['gets no answer', { drop: true }, 'rejects'],
  ['is saved, though its answer is lost', { late: true }, 'resolves'],
])('a rating that %s %s', async (_, fault, outcome) => {
  await setItem('@Saluvia: user_id', '108');
  services.current.addFault({ service: 'api', path: 'user/request-evaluation', ...fault });
  const sent = expect(sendRating(5105, 4, 'Bom'));
  // `toThrow` without an argument accepts any error, so the kind of failure isn't tested.
  await (outcome === 'resolves' ? sent.resolves.toBeUndefined() : sent.rejects.toThrow());
});
