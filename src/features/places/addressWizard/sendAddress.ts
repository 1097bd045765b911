import { fetchSavedAddresses, saveAddress } from '../../../services/addresses';
import { makeChange, tellUnknown } from '../../../services/changes';
import { store } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { AddressSaveRequest, SavedAddress } from '../../../types/addresses';
import type { AddressReply } from './savedAddress';

/** The name under which `makeChange` knows the saving: one for each address, and one for all new addresses. */
export const savingOf = (id: number | null | undefined) => (id ? `address ${id}` : 'new address');

/**
 * Unselects the delivery place if it is address `id` and it is unknown what the service has saved. Orders send only the
 * address's id, so they could go to another street than the one shown; the user has to choose the place again.
 */
export function forgetPlace(id: number | null) {
  const { delivery } = store.getState().persistedCart;
  if (id && id === delivery?.address_id) store.dispatch(PersistedCartActions.setDelivery(null));
}

/**
 * Saves an address. If there is no response, looks for the address among the saved ones, so that a new address isn't created
 * twice; if the form was changed since, updates it. `hasSent` tells whether this form has sent a request before. Returns
 * undefined, after telling the user, if it can't find out what was saved.
 */
export async function sendAddress(
  request: AddressSaveRequest,
  hasSent = { current: false },
): Promise<AddressReply | undefined> {
  const { id, iu, exam_configuration_id: exam, vaccine_configuration_id: vaccine } = request;
  let saved: SavedAddress[] = [];
  let reply: AddressReply | undefined;
  const outcome = await makeChange({
    about: savingOf(id),
    contents: request,
    traces: async () => {
      saved = await fetchSavedAddresses(iu, exam ?? undefined, vaccine ?? undefined);
      return id ? saved.filter(address => address.id === id).map(textOf) : saved.map(address => address.id);
    },
    send: async () => {
      hasSent.current = true;
      reply = await saveAddress(request);
    },
  });
  if (reply || outcome === 'running') return reply;
  if (outcome === 'unknown') {
    tellUnknown();
    forgetPlace(id);
    return undefined;
  }
  const found = saved.find(address => address.id === id) ?? saved.reduce((a, b) => (b.id > a.id ? b : a));
  if (outcome !== 'earlier') return replyFor(found);
  // A new address that another form had sent stays as it is.
  return sendAddress(hasSent.current ? { ...request, id: found.id } : request, hasSent);
}

/** The address's data as text, by which a change is recognised. Leaves out the fees, which change by themselves. */
const textOf = ({
  pid,
  taxa_entrega,
  taxa_exame,
  pid_exam,
  taxa_vacina,
  pid_vaccine,
  ...text
}: SavedAddress) => JSON.stringify(text);

const replyFor = (address: SavedAddress): AddressReply => ({
  address_id: address.id,
  pid: address.pid,
  taxa_entrega: address.taxa_entrega,
  taxa_exame: address.taxa_exame ?? null,
  pid_exam: address.pid_exam ?? null,
  taxa_vacina: address.taxa_vacina ?? null,
  pid_vaccine: address.pid_vaccine ?? null,
});
