/*
 * Holds the rules of the employee subscription as pure functions, apart from the hook that keeps
 * the form's state. The payment found by `chosenPayment` goes into the form, `problemOf` must find
 * nothing wrong with it, and then `subscriptionRequest` turns it into the request.
 */
import type { TypedCard } from '../../../services/payments';
import type { Employee, EmployeeSubscriptionRequest, SubscriptionPayment } from '../../../types/membership';
import { isOn } from '../../../utils/amounts';
import { isValidCard } from '../../payment/shared/cardForm';

/**
 * Rewrites just a bare run of eleven digits: '21738495655' becomes '217.384.956-55'. Other text,
 * even a CPF with its punctuation, comes back unchanged, and null gives an empty string.
 */
export const writtenCpf = (cpf?: string | null) =>
  (cpf ?? '').replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1.$2.$3-$4');
export const isWrittenCpf = (cpf: string) => /^\d{3}\.\d{3}\.\d{3}-\d{2}$/.test(cpf);

/** The payment method of the subscription: the user's choice, or else the service's suggestion. */
export const chosenPayment = (payments: SubscriptionPayment[], chosen?: number) =>
  chosen === undefined ? payments.find(payment => isOn(payment.default)) : payments[chosen];

export const isByCard = (payment?: SubscriptionPayment) => payment?.code === 'credit_card';

type Form = {
  cpf: string;
  name: string;
  employee?: Employee | null;
  payment?: SubscriptionPayment;
  isAccepted: boolean;
  card: TypedCard;
};

/** The message about what is still missing in the form, if anything. */
export function problemOf({ name, employee, payment, isAccepted, card }: Form): string | undefined {
  // The order of the checks decides which message is shown when several things are missing.
  if (!employee || !name) {
    return 'Por favor, digite seu cpf (para entrar nessa conta é necessário fazer parte de uma empresa parceira da Saluvia)';
  }
  if (!isAccepted) return 'Para criar uma conta de colaborador, é preciso aceitar os termos de uso';
  if (isByCard(payment) && !isValidCard(card)) return 'Por favor, preencha todos os dados do cartão';
}

/**
 * The card's fields are added only for payment by card; spreading `false` adds nothing. The expiry
 * is cut by position, so it must have the form '08/39', which gives '08' and '39'.
 */
export const subscriptionRequest = ({
  cpf,
  name,
  employee,
  payment,
  card,
}: Form & { employee: Employee }): EmployeeSubscriptionRequest => ({
  cpf,
  cid: employee.company_id,
  nm: name,
  paytype: payment?.code ?? '',
  ...(isByCard(payment) && {
    cardNumber: card.number,
    cardVerificationValue: card.cvc,
    cardFullName: card.name.trim(),
    cardMonth: card.expiry.slice(0, 2),
    cardYear: card.expiry.slice(3, 5),
    cardType: card.type,
  }),
});
