import type { DeliveryChoice, DeliveryType, Section } from '../types/delivery';
import type { SelectedPayment } from '../types/payment';
import type { Numeric } from '../types/values';
import { ApiV2, MainApi } from './clients';
import { readList, readRecords, readReply, requireList, withLists } from './replies';
import { getUserId } from './userData';

/** The request identifies a pick-up point by its store's id, and an address by the address's id. */
const placeParams = ({ type, id, address_id }: DeliveryChoice) =>
  type === 'pickUp' ? { is: id } : { address_id };

/** The pharmacies that serve a place. A payment that isn't a saved card can change their delivery types. */
export async function fetchSections(
  place: DeliveryChoice,
  payment: SelectedPayment | null,
  { timeout }: { timeout?: number } = {},
): Promise<Section[]> {
  const pgtoid = payment && !payment.data ? payment.id : undefined;
  const params = { ...placeParams(place), iu: await getUserId(), pgtoid };
  const { data } = await ApiV2.get('/partner-v2/sections', { params, timeout });
  return requireList<Section>(readReply(data)).map(section => ({
    ...section,
    delivery_types: readList<DeliveryType>(section.delivery_types).map(readType),
    // Each position in this list has its own meaning, so no entry is filtered out.
    forecast_info: Array.isArray(section.forecast_info) ? section.forecast_info : [],
  }));
}

const readType = (type: DeliveryType) => withLists(type, 'alert_cart');

/** The ways to deliver compounded medicines to a place; `null` if they can't be delivered there. */
export async function fetchCompoundedDelivery(place: DeliveryChoice): Promise<DeliveryType[] | null> {
  const params = { ...placeParams(place), iu: await getUserId(), request_group_type_id: 2, log_id: 8000 };
  const { data } = await MainApi.get('/userv2/delivery-pickup-fee', { params });
  const types = readReply(data);
  return types === null ? null : requireList<DeliveryType>(types).map(readType);
}

export interface AddressFees {
  taxa_entrega?: Numeric | null;
  taxa_exame?: Numeric | null;
  pid_exam?: number | null;
  taxa_vacina?: Numeric | null;
  pid_vaccine?: number | null;
}

/** What deliveries and visits to a saved address cost; `undefined` if the address isn't served. */
export async function fetchAddressFees(
  userId: string,
  store: Numeric | null,
  address_id: number | undefined,
  examId?: Numeric | null,
  vaccineId?: Numeric | null,
): Promise<AddressFees | undefined> {
  const visit = vaccineId
    ? { vaccine_configuration_id: vaccineId }
    : { exam_configuration_id: examId || undefined };
  const params = { iu: userId, is: store || -1, address_id, tx: 1, ...visit };
  const { data } = await MainApi.get('/user/address-v2', { params });
  return readRecords<AddressFees>(data)[0];
}
