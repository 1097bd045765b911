/*
 * Sums up the results of a group of orders in as few alerts as possible. Failures share one alert,
 * and unclear outcomes are told separately after it.
 */
import { showAlert } from '../../../platform/alert';
import { tellEarlier, tellUnknown } from '../../../services/changes';
import { Refusal, tellReason } from '../../../services/replies';
import type { Signing } from '../planChanges';

export const NOT_ORDERED = 'Houve algum erro ao solicitar seu pedido.';

/** Shows alerts about the orders that failed or whose outcome is unclear. */
export function tellSignings(signings: Signing[]) {
  const failed = signings.filter(({ cause }) => cause);
  // If every order failed and none was refused, the first cause speaks for all. One success or
  // refusal leads to the list of names instead. An empty group shows nothing.
  if (failed.length === signings.length && !failed.some(({ cause }) => cause instanceof Refusal)) {
    if (failed.length) tellReason(failed[0].cause, NOT_ORDERED);
  } else if (failed.length) {
    const names = failed.map(({ name }) => name).join(', ');
    showAlert(
      'Saluvia',
      `Houve algum erro ao solicitar seu pedido dos seguintes pets: ${names}. Considere remover os pets sem erro antes de tentar novamente`,
    );
  }
  // However many orders share an outcome, it is told once.
  const became = (...outcomes: unknown[]) => signings.some(({ outcome }) => outcomes.includes(outcome));
  if (became('earlier')) tellEarlier();
  if (became('unknown', 'running')) tellUnknown();
}
