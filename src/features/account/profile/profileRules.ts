import type { UserRecord } from '../../../types/user';
import { formatDateBarToHyphen, formatDateHyphenToBar } from '../../../utils/dates';
import { validateCPF, validBirthDate } from '../../../utils/validators';

/** The values of the form, as the user sees them. */
export type Profile = {
  name: string;
  gender: string;
  /** DD/MM/YYYY */
  date: string;
  email: string;
  uf: string;
  phone: string;
  cpf: string;
  /** URL of the photo, or a data URL for a new one; empty without a photo. */
  photo: string;
};

const genders: Record<string, string> = { M: 'Masculino', F: 'Feminino', O: 'Outro' };

export const genderNames = Object.values(genders);

export const readProfile = (user: Partial<UserRecord>): Profile => ({
  name: user.nm ?? '',
  gender: genders[user.ge ?? ''] ?? '',
  date: formatDateHyphenToBar(user.dn) ?? '',
  email: user.em ?? '',
  uf: user.uf ?? '',
  phone: user.nt ?? '',
  cpf: user.cp ?? '',
  photo: user.up ?? '',
});

/** The first error in the form; undefined if the profile can be saved. */
export function profileError({ name, phone, cpf, date }: Profile): string | undefined {
  if (!name.trim()) return 'Preencha o seu nome';
  if (phone.length < '(11) 3333-4444'.length) return 'Telefone inválido';
  if (!validateCPF(cpf)) return 'CPF inválido!';
  if (date && !validBirthDate(date)) return 'Data de nascimento inválida';
}

/** The form's fields as the service stores them; the photo is sent separately. */
export const writeProfile = ({ name, gender, date, email, uf, phone, cpf }: Profile) => ({
  nm: name,
  em: email,
  uf,
  dn: formatDateBarToHyphen(date) ?? '',
  ge: gender.slice(0, 1),
  cp: cpf.replace(/\D/g, ''),
  nt: phone,
});
