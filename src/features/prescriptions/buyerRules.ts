import type { Buyer } from '../../services/prescriptions';
import { formatDateBarToHyphen, formatDateHyphenToBar } from '../../utils/dates';
import { validBirthDate, validPhone, validTypedCpf } from '../../utils/validators';

/** The buyer's data as the form shows it: the birth date is DD/MM/YYYY. */
export type BuyerInfo = {
  name: string;
  cpf: string;
  /** Identity document: its number, who issued it, and in which state. */
  rg: string;
  orgExp: string;
  selectedUF: string;
  tel: string;
  end: string;
  birthDate: string;
};

const fields: [keyof BuyerInfo, keyof Buyer][] = [
  ['name', 'ds_buyer_name'],
  ['cpf', 'ds_buyer_personal_id'],
  ['rg', 'ds_buyer_identity'],
  ['orgExp', 'ds_buyer_identity_issuer'],
  ['selectedUF', 'ds_buyer_uf_orgao_expedidor'],
  ['tel', 'ds_buyer_phone'],
  ['end', 'ds_buyer_address'],
  ['birthDate', 'ds_buyer_birth_date'],
];

/** Converts the form's data to the format of the services. */
export function toBuyer(info: BuyerInfo): Buyer {
  const buyer: Buyer = Object.fromEntries(fields.map(([own, field]) => [field, info[own]]));
  return { ...buyer, ds_buyer_birth_date: formatDateBarToHyphen(info.birthDate) ?? '' };
}

/** Takes each field from the purchase or, if it is missing there, from the profile. */
export function toBuyerInfo(purchase: Buyer | null | undefined, profile: Partial<BuyerInfo>): BuyerInfo {
  const info = Object.fromEntries(
    fields.map(([own, field]) => [own, purchase?.[field] || profile[own] || '']),
  ) as BuyerInfo;
  return { ...info, birthDate: formatDateHyphenToBar(info.birthDate) ?? '' };
}

/** Returns only the buyer's fields of an order. */
export const buyerOf = (order: { [Field in keyof Buyer]?: string | null } | undefined): Buyer =>
  Object.fromEntries(fields.map(([, field]) => [field, order?.[field] ?? undefined]));

const required: [keyof BuyerInfo, string][] = [
  ['name', 'Você precisa preencher seu nome'],
  ['cpf', 'Você precisa preencher o CPF do comprador'],
  ['rg', 'Você precisa preencher o RG do comprador'],
  ['orgExp', 'Você precisa preencher o órgão expedidor do RG do comprador'],
  ['tel', 'Você precisa preencher o telefone do comprador'],
  ['end', 'Você precisa preencher o endereço do comprador'],
  ['selectedUF', 'Você precisa selecionar a UF do orgão expedidor do comprador'],
  ['birthDate', 'Você precisa informar data de nascimento do comprador'],
];

/** The message about the first empty field. */
export const missingFieldMessage = (info: BuyerInfo) => required.find(([field]) => !info[field])?.[1];

/** Whether all fields are filled in, and none of them only in part. */
export const isComplete = (info: BuyerInfo) =>
  !missingFieldMessage(info) &&
  validTypedCpf(info.cpf) &&
  validPhone(info.tel) &&
  validBirthDate(info.birthDate);

export const ufOptions = [
  ...['AC', 'AL', 'AP', 'AM', 'BA', 'CE', 'DF', 'ES', 'GO', 'MA', 'MT', 'MS', 'MG', 'PA'],
  ...['PB', 'PR', 'PE', 'PI', 'RJ', 'RN', 'RS', 'RO', 'RR', 'SC', 'SP', 'SE', 'TO'],
].map(value => ({ value }));
