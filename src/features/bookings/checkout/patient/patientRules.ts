import type { VaccinePatientFields } from '../../../../types/bookings';
import type { UserRecord } from '../../../../types/user';
import { formatDateBarToHyphen, readableDate } from '../../../../utils/dates';
import { validateEmail, validBirthDate, validTypedCpf } from '../../../../utils/validators';

/** The data of a vaccine's patient and of the invoice, as typed. */
export interface VaccinePatient {
  name: string;
  email: string;
  /** DD/MM/YYYY */
  birthday: string;
  doctor: string;
  mother: string;
  father: string;
  nameNota: string;
  cpf: string;
  /** The form always sets this to true, because vaccines are booked only for the buyer. */
  patientIsBuyer?: boolean;
}

export type PatientField = Exclude<keyof VaccinePatient, 'patientIsBuyer'>;

/** Fills in what is known about the user; they have to add the rest. */
export const userAsPatient = ({ nm, em, dn, cp }: Partial<UserRecord>): VaccinePatient => ({
  name: nm ?? '',
  email: em ?? '',
  birthday: readableDate(dn),
  doctor: '',
  mother: '',
  father: '',
  nameNota: nm ?? '',
  cpf: cp ?? '',
});

export const isMissing = (patient: VaccinePatient, field: PatientField) =>
  field !== 'father' && !patient[field].trim();

const fields: PatientField[] = ['name', 'email', 'birthday', 'doctor', 'mother', 'nameNota', 'cpf'];

export const isComplete = (patient: VaccinePatient) => !fields.some(field => isMissing(patient, field));

export const isValid = ({ email, birthday, cpf }: VaccinePatient) =>
  validateEmail(email) && validBirthDate(birthday) && validTypedCpf(cpf);

export const patientFields = (patient: VaccinePatient): VaccinePatientFields => ({
  st_personal_user: patient.patientIsBuyer ? 1 : 0,
  nm_patient: patient.name,
  ds_email_patient: patient.email,
  dt_birthday: formatDateBarToHyphen(patient.birthday) ?? '',
  nm_doctor: patient.doctor,
  nm_mother: patient.mother,
  nm_father: patient.father,
  nm_for_invoice: patient.nameNota,
  nu_personal_id_invoice: patient.cpf.replace(/[.-]/g, ''),
});
