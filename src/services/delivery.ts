import { getItem } from '../platform/keyValueStore';
import type { DeliveryChoice, DeliveryType, Section } from '../types/delivery';
import type { SelectedPayment } from '../types/payment';
import type { Numeric } from '../types/values';
import { ApiV2, MainApi } from './clients';
import { readList } from './replies';

const storedUserId = () => getItem('@Saluvia: user_id');

/** A pick-up point goes by its store id, an address by its own. */
const placeParams = ({ type, id, address_id }: DeliveryChoice) =>
  type === 'pickUp' ? { is: id } : { address_id };

/** The pharmacies that serve a place. A payment that isn't a saved card can change their delivery types. */
export async function fetchSections(
  place: DeliveryChoice,
  payment: SelectedPayment | null,
): Promise<{ success?: boolean; data?: Section[] | null }> {
  const pgtoid = payment && !payment.data ? payment.id : undefined;
  const params = { ...placeParams(place), iu: await storedUserId(), pgtoid };
  return (await ApiV2.get('/partner-v2/sections', { params })).data;
}

/** How compounded medicines can be delivered there; null when they can't. */
export async function fetchCompoundedDelivery(place: DeliveryChoice): Promise<DeliveryType[] | null> {
  const params = { ...placeParams(place), iu: await storedUserId(), request_group_type_id: 2, log_id: 8000 };
  return (await MainApi.get('/userv2/delivery-pickup-fee', { params })).data.dd;
}

export interface AddressFees {
  taxa_entrega?: Numeric | null;
  taxa_exame?: Numeric | null;
  pid_exam?: number | null;
  taxa_vacina?: Numeric | null;
  pid_vaccine?: number | null;
}

/** What deliveries and visits to a saved address cost; nothing when they aren't made there. */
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
  // The sign-in page of a hotel's network is no answer.
  if (typeof data !== 'object') throw new Error('The reply can’t be read');
  return readList<AddressFees>(data?.dd)[0];
}
