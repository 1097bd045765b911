import { CPFvalidation } from './cpf';

/** Accepts a CPF with or without its mask. */
export const validateCPF = (cpf: string | number) =>
  CPFvalidation(String(cpf).replace('.', '').replace('.', '').replace('-', ''));

const WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const EMAIL = new RegExp(
  String.raw`^(${WORD}(\.${WORD})*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$`,
);

export const validateEmail = (email: string) => EMAIL.test(email.trim());

/** A mobile number with its area code; a missing value passes. */
export const validTel = (phone?: string | null) => phone == null || phone.replace(/\D/g, '').length >= 11;

/** First and last name. */
export const validName = (name: string) => name.split(' ').length >= 2;

/** Whether the typed text is a real date in the form DD/MM/YYYY, not later than today. */
export function validBirthDate(text: string, now = new Date()) {
  if (text.length !== 10) return false;
  const [day, month, year] = text.split('/').map(part => Number.parseInt(part, 10));
  const date = new Date(year, month - 1, day);
  return (
    date <= now && date.getDate() === day && date.getMonth() === month - 1 && date.getFullYear() === year
  );
}

/** A typed CPF of exactly eleven digits, with its mask or without. */
export function validTypedCpf(text: string) {
  const digits = text.includes('.') ? text.replace(/[.-]/g, '') : text;
  return /^\d{11}$/.test(digits) && CPFvalidation(digits);
}

/** A landline or mobile number with its area code. */
export function validPhone(text: string) {
  const { length } = ['(', ')', ' ', '-'].reduce((rest, sign) => rest.replace(sign, ''), text);
  return length === 10 || length === 11;
}
