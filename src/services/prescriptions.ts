import type { PrescriptionFile, PrescriptionSet } from '../types/cart';
import type { Numeric } from '../types/values';
import { isOn } from '../utils/amounts';
import { ApiV2, MainApi } from './clients';
import { readList } from './replies';

type OrderPrescription = {
  id: number;
  prescription_image_url: string;
  st_pdf?: Numeric | null;
  reasons?: PrescriptionFile['reasons'] | null;
};

/** Throws on a web page: the sign-in page of a hotel's network comes with status 200, too. */
function refusePage(data: unknown) {
  if (data && typeof data === 'string') throw new Error('The reply can’t be read');
}

/** The files of an order's prescriptions; `undefined` if the reply has no list. */
export async function fetchOrderPrescriptions(requestId: Numeric): Promise<PrescriptionFile[] | undefined> {
  const { data } = await ApiV2.get('/prescriptions/', { params: { request_id: requestId } });
  refusePage(data);
  if (!data?.success) return undefined;
  const list = data.data?.prescriptions;
  if (!Array.isArray(list)) return undefined;
  return readList<OrderPrescription>(list).map(entry => ({
    id: entry.prescription_image_url,
    from_api: true,
    type: isOn(entry.st_pdf) ? 'pdf' : null,
    prescription_id: entry.id,
    reasons: readList(entry.reasons),
  }));
}

export const deletePrescriptionOrder = async (prescription_id: number) =>
  ApiV2.delete('/prescriptions/exclude-prescription', { data: { prescription_id } });

export type Buyer = Omit<PrescriptionSet, 'list' | 'id'>;

export async function updatedUserInfo(request_id: Numeric, buyer: Buyer): Promise<void> {
  const { data } = await ApiV2.post('prescriptions/buyer', { request_id, ...buyer });
  refusePage(data);
  if (data?.success === false) throw new Error('The buyer was refused');
}

const LONGEST_CHECK_MS = 15_000;

/**
 * Whether a stored PDF has a valid digital signature; "late" if the service takes longer than `LONGEST_CHECK_MS`. Only
 * an explicit `false` of the service counts as invalid.
 */
export async function checkSignature({ name, urlS3 }: PrescriptionFile): Promise<boolean | 'late'> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<'late'>(resolve => {
    timer = setTimeout(resolve, LONGEST_CHECK_MS, 'late');
  });
  const answer = MainApi.post('/user/validate-prescription', { fileName: name, fileUrl: urlS3 }).then(
    ({ data }) => data?.dd?.[0]?.isValidSignature !== false,
  );
  try {
    return await Promise.race([answer, late]);
  } finally {
    clearTimeout(timer);
  }
}
