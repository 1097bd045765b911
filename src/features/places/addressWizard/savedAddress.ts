/*
 * Translates between the address form and the service, without side effects. `saveRequest` turns
 * the form into what is sent; once there is a reply, `savedChoice` joins it with the same form to
 * make the delivery place, and `refusalOf` tells from the reply whether the visit can take place.
 * Both translations take the city from `cityObj`, so a typed or found city name without a matching
 * option is not passed on.
 */
import type { AddressSaveReply, AddressSaveRequest, SavedAddress } from '../../../types/addresses';
import type { DeliveryChoice } from '../../../types/delivery';
import type { Numeric } from '../../../types/values';
import type { AddressForm } from './addressForm';

export type Visit = { examId?: Numeric; vaccineId?: Numeric };

/**
 * A null `id` stands for a new address. Visit ids that are missing, 0 or empty are sent as null,
 * which is why `||` is used and not `??`.
 */
export const saveRequest = (
  form: AddressForm,
  id: number | null,
  userId: number,
  { examId, vaccineId }: Visit,
): AddressSaveRequest => ({
  id,
  iu: userId,
  ctname: form.contactName,
  ctphone: form.contact,
  address_name: form.addressName,
  address: form.address,
  address_cep: form.cep,
  address_number: form.number,
  address_complement: form.complement,
  reference_point: form.reference,
  lat: form.coordinate?.lat,
  lng: form.coordinate?.lng,
  uf: form.state,
  city_name: form.cityObj?.name,
  city_id: form.cityObj?.value,
  district_name: form.district,
  exam_configuration_id: examId || null,
  vaccine_configuration_id: vaccineId || null,
});

/** The service's response to saving an address. */
export type AddressReply = Omit<AddressSaveReply, 'st' | 'ms'>;

/** Turns the saved address into the delivery choice. */
export const savedChoice = (form: AddressForm, reply: AddressReply): DeliveryChoice => ({
  address_id: reply.address_id,
  name: form.contactName,
  number: form.contact,
  local: form.addressName,
  address: form.address,
  address_cep: form.cep,
  lat: form.coordinate?.lat,
  lng: form.coordinate?.lng,
  uf: form.state,
  city_name: form.cityObj?.name,
  city_id: form.cityObj?.value,
  pid: reply.pid,
  tx: reply.taxa_entrega,
  tx_exam: reply.taxa_exame,
  pid_exam: reply.pid_exam,
  tx_vaccine: reply.taxa_vacina,
  pid_vaccine: reply.pid_vaccine,
});

/** Why the exam or vaccine visit isn't possible at the address; undefined if it is. */
export const refusalOf = (
  { pid_exam, pid_vaccine }: Pick<SavedAddress, 'pid_exam' | 'pid_vaccine'>,
  { examId, vaccineId }: Visit,
) => {
  // The exam comes first: with both ids set and both pids missing, only its message is returned.
  if (examId && !pid_exam) return 'Exame não disponível para este endereço. Escolha outro endereço.';
  if (vaccineId && !pid_vaccine) {
    return 'Vacina não disponível para este endereço. Escolha outro endereço.';
  }
  return undefined;
};
