import { validateCPF, validateEmail } from '../../../utils/validators';

export type NewDependent = { e_mail: string; cpf: string; nu_whatsapp: string };

/** The first error in the form; undefined if the member can be registered. The phone number is optional. */
export function dependentError({ cpf, e_mail }: NewDependent): string | undefined {
  if (!cpf.trim()) return 'Informe o CPF do usuário';
  if (cpf.trim().length < '000.000.000-00'.length || !validateCPF(cpf)) return 'CPF inválido!';
  if (!e_mail.trim()) return 'Informe o e-mail do usuário';
  if (!validateEmail(e_mail)) return 'O e-mail informado é inválido';
}
