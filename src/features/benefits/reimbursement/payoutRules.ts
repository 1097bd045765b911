import type { PixInfo } from '../../../types/benefits';
import { validateCPF, validateEmail, validTel } from '../../../utils/validators';

/** The account that receives the money, as typed. */
export type Payout = {
  bank_client_name: string;
  bank_name: string;
  pix_key: string;
  pix_key_type?: PixKeyType;
};

type PixKeyType = {
  value: string;
  name: string;
  /** The number of this type in requests. */
  apiType: 1 | 2 | 3 | 4;
  isValid: (key: string) => boolean;
};

export const emptyPayout: Payout = { bank_client_name: '', bank_name: '', pix_key: '' };

export const pixKeyTypes: PixKeyType[] = [
  { value: 'email', name: 'E-mail', apiType: 1, isValid: validateEmail },
  { value: 'cpf', name: 'CPF', apiType: 2, isValid: validateCPF },
  { value: 'phone', name: 'Número de Celular', apiType: 3, isValid: validTel },
  // The services accept this key only without its hyphens.
  { value: 'aleatoria', name: 'Chave Aleatória', apiType: 4, isValid: key => key.length === 32 },
];

/** The key in the format of the services, which expect the blank in "11 912345678". */
export function removeMask(key: string, kind?: string) {
  if (kind === 'cpf') return key.replaceAll('.', '').replace('-', '');
  if (kind === 'phone') return key.replace('(', '').replace(')', '').replace('-', '');
  return key.trim();
}

/** Returns "key" for a key that doesn't fit its type, "data" for a missing field, and undefined if all is valid. */
export function faultOf({ bank_client_name, bank_name, pix_key, pix_key_type }: Payout) {
  if (pix_key_type && !pix_key_type.isValid(pix_key)) return 'key';
  return bank_client_name && bank_name && pix_key && pix_key_type ? undefined : 'data';
}

/** The data saved with an earlier request; undefined if there was none. */
export function savedPayout({ nm_bank_client, nm_bank, pix_key, tp_pix_key }: PixInfo): Payout | undefined {
  if (!pix_key) return undefined;
  return {
    bank_client_name: nm_bank_client ?? '',
    bank_name: nm_bank ?? '',
    pix_key,
    pix_key_type: pixKeyTypes.find(({ apiType }) => apiType === Number(tp_pix_key)),
  };
}
