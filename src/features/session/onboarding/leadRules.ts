import type { CompanyLeadRequest } from '../../../services/partnerLeads';
import { validateEmail, validName, validTel } from '../../../utils/validators';

export const states =
  'AC AL AP AM BA CE DF ES GO MA MT MS MG PA PB PR PE PI RJ RN RS RO RR SC SP SE TO'.split(' ');

export const employeeBands = ['1-5', '5-25', '25-50', '50-100', '100-500', '500-1000', '1000+'];

/** A company and its contact person for benefits. */
export type LeadForm = {
  company: string;
  name: string;
  jobtitle: string;
  email: string;
  phone: string;
  state: string;
  numemployees: string;
  /** Left out of the request when nothing was ever typed. */
  message?: string;
};

export const emptyLead: LeadForm = {
  company: '',
  name: '',
  jobtitle: '',
  email: '',
  phone: '',
  state: '',
  numemployees: '',
};

/** The first mistake in the typed data, as a text for the user; `undefined` if there is none. */
export function findLeadMistake({ phone, message, ...needed }: LeadForm): string | undefined {
  if (!Object.values(needed).every(text => text.trim())) return 'Preencha todos os campos corretamente!';
  if (!validateEmail(needed.email)) return 'Você precisa enviar um e-mail valido!';
  if (phone && !validTel(phone)) return 'Você precisa informar um número de telefone completo!';
  if (!validName(needed.name.trim())) return 'Escreva seu nome completo!';
}

export function leadRequest({ name, ...lead }: LeadForm, user_id: string): CompanyLeadRequest {
  const names = name.trim().split(' ');
  return {
    email_from: 'Aplicativo Saluvia',
    user_id,
    firstname: names[0],
    lastname: names[names.length - 1],
    jobtitle: lead.jobtitle,
    email: lead.email,
    phone: lead.phone,
    company: lead.company,
    numemployees: lead.numemployees,
    message: lead.message,
    state: lead.state,
  };
}
