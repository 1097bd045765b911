import { fetchSavedAddresses, saveAddress } from '../../../services/addresses';
import { makeChange, tellUnknown } from '../../../services/changes';
import { store } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { AddressSaveRequest, SavedAddress } from '../../../types/addresses';
import type { AddressReply } from './savedAddress';

/** The matter that a saving is about: each address is one, and so is whatever new one. */
export const savingOf = (id: number | null | undefined) => (id ? `address ${id}` : 'new address');

/**
 * Orders name their address by its id, and go wherever the service has it. While that may be another street than the
 * one shown, its user has to choose the place again, from what is saved.
 */
export function forgetPlace(id: number | null) {
  const { delivery } = store.getState().persistedCart;
  if (id && id === delivery?.address_id) store.dispatch(PersistedCartActions.setDelivery(null));
}

/**
 * Saves an address. When the answer is lost, the address is looked for among the saved ones: a new one isn't made
 * twice, and gets what was changed in the form since. Answers nothing as long as nobody knows what is saved; the
 * person has been told.
 */
export async function sendAddress(request: AddressSaveRequest): Promise<AddressReply | undefined> {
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
  return outcome === 'earlier' ? sendAddress({ ...request, id: found.id }) : replyFor(found);
}

/** What a change may change, but no fees: they move by themselves. */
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
