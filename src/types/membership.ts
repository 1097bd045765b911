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
  /** Distance from the phone, in metres; a store without it isn't listed. */
  distmt?: string;
}

/** A text of the service about the benefit or the subscription. */
export type BenefitTopic = {
  /** The topic's number. */
  mark?: Numeric;
  title: string;
  info?: string;
  /** Set if the topic has a button that opens the partner stores. */
  btn?: unknown;
};

export type SubscriptionPayment = { code: string; desc: string; default?: Flag };

/** What a partner company knows of its employee. */
export type Employee = {
  employee_name?: string;
  company_id: number;
  company_name?: string;
  contract_url?: string;
  /** A notice; its lines are separated by a backslash and an "n". */
  alert?: string | null;
};

export type EmployeeLookup = {
  /** Missing if no partner company knows the CPF; `ms` is then the message to show. */
  dd?: Employee | null;
  paytype?: SubscriptionPayment[];
  ms?: string;
};

export type EmployeeSubscriptionRequest = {
  /** In the form 999.999.999-99. */
  cpf: string;
  /** Id of the company. */
  cid: number;
  nm: string;
  /** The `code` of a `SubscriptionPayment`, or empty. */
  paytype: string;
  cardNumber?: string;
  cardVerificationValue?: string;
  cardFullName?: string;
  cardMonth?: string;
  cardYear?: string;
  cardType?: string;
};
