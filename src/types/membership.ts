import type { Flag, Numeric } from './values';

/** A pharmacy of the benefit's programme, or a company's collection point. */
export interface PartnerStore {
  id: Numeric;
  nm: string;
  /** Address. */
  end?: string;
  /** Telephone. */
  fn?: string;
  so?: string;
  /** From the phone, in metres; a store without one isn't listed. */
  distmt?: string;
}

/** A text that the service writes about the benefit or the subscription. */
export type BenefitTopic = {
  /** Its number. */
  mark?: Numeric;
  title: string;
  info?: string;
  /** Whether it offers the partner stores. */
  btn?: unknown;
};

export type SubscriptionPayment = { code: string; desc: string; default?: Flag };

/** What a partner company knows of its employee. */
export type Employee = {
  employee_name?: string;
  company_id: number;
  company_name?: string;
  contract_url?: string;
  /** A notice, whose lines end in a written-out "\n". */
  alert?: string | null;
};

export type EmployeeLookup = {
  /** Missing when no partner company knows the CPF; `ms` then says so. */
  dd?: Employee | null;
  paytype?: SubscriptionPayment[];
  ms?: string;
};

export type EmployeeSubscriptionRequest = {
  /** In the form 999.999.999-99. */
  cpf: string;
  /** The company. */
  cid: number;
  nm: string;
  /** A payment's code, or empty. */
  paytype: string;
  cardNumber?: string;
  cardVerificationValue?: string;
  cardFullName?: string;
  cardMonth?: string;
  cardYear?: string;
  cardType?: string;
};
