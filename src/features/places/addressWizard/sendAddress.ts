import { fetchSavedAddresses, saveAddress } from '../../../services/addresses';
import { makeChange, tellUnknown } from '../../../services/changes';
import type { AddressSaveRequest, SavedAddress } from '../../../types/addresses';
import type { AddressReply } from './savedAddress';

export const NEW_ADDRESS = 'new address';

/**
 * Saves an address. A new one whose answer was lost isn't made twice: it is found among the saved ones, and gets what
 * was changed in the form since. Answers nothing as long as nobody knows whether it is saved; the person has been told.
 */
export async function sendAddress(request: AddressSaveRequest): Promise<AddressReply | undefined> {
  if (request.id !== null) return saveAddress(request);
  const { iu, exam_configuration_id: exam, vaccine_configuration_id: vaccine } = request;
  let saved: SavedAddress[] = [];
  let reply: AddressReply | undefined;
  const outcome = await makeChange({
    about: NEW_ADDRESS,
    contents: request,
    traces: async () => {
      saved = await fetchSavedAddresses(iu, exam ?? undefined, vaccine ?? undefined);
      return saved.map(({ id }) => id);
    },
    send: async () => {
      reply = await saveAddress(request);
    },
  });
  if (reply || outcome === 'running') return reply;
  if (outcome === 'unknown') {
    tellUnknown();
    return undefined;
  }
  const newest = saved.reduce((a, b) => (b.id > a.id ? b : a));
  return outcome === 'earlier' ? saveAddress({ ...request, id: newest.id }) : replyFor(newest);
}

const replyFor = (address: SavedAddress): AddressReply => ({
  address_id: address.id,
  pid: address.pid,
  taxa_entrega: address.taxa_entrega,
  taxa_exame: address.taxa_exame ?? null,
  pid_exam: address.pid_exam ?? null,
  taxa_vacina: address.taxa_vacina ?? null,
  pid_vaccine: address.pid_vaccine ?? null,
});
