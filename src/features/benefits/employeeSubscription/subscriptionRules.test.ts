/*
 * Checks the rules of the subscription form: which payment counts, which message a gap in the form
 * brings, and what goes into the request. The cases start from one complete `form` and override
 * single fields.
 */
import { emptyCard } from '../../payment/shared/cardForm';
import { chosenPayment, problemOf, subscriptionRequest } from './subscriptionRules';

const payroll = { code: 'payroll', desc: 'Desconto em folha' };
const byCard = { code: 'credit_card', desc: 'Cartão de crédito' };
/**
 * The spaces round the name and the slash in the expiry matter below: the request must contain
 * 'ANA', '08' and '39'.
 */
const card = { number: '4111 1111 1111 1111', expiry: '08/39', cvc: '123', type: 'visa', name: ' ANA  ' };
const form = {
  cpf: '217.384.956-55',
  name: 'Ana',
  employee: { company_id: 10 },
  payment: byCard,
  isAccepted: true,
  card,
};

test('the first suggested payment counts until another one is chosen', () => {
  // Two entries are marked as default, and the one at index 1 wins as the first of them. The
  // choice 0 must count although it is falsy.
  const payments = [payroll, { ...byCard, default: 1 as const }, { ...payroll, default: 1 as const }];
  expect(chosenPayment(payments)).toBe(payments[1]);
  expect(chosenPayment(payments, 0)).toBe(payroll);
  expect(chosenPayment([])).toBeUndefined();
});

// Rows with several gaps fix the order of the messages: employee before terms, and terms before
// card.
test.each([
  [{}, undefined],
  [{ employee: null, isAccepted: false }, /digite seu cpf/],
  [{ name: '' }, /digite seu cpf/],
  [{ isAccepted: false, card: emptyCard }, /aceitar os termos/],
  [{ card: emptyCard }, /dados do cartão/],
  [{ card: emptyCard, payment: payroll }, undefined],
])('with %j the user sees the message %s', (fields, problem) => {
  const told = problemOf({ ...form, ...fields });
  if (problem) expect(told).toMatch(problem);
  else expect(told).toBeUndefined();
});

test('the card is sent only if it pays the subscription', () => {
  const common = { cpf: '217.384.956-55', cid: 10, nm: 'Ana' };
  expect(subscriptionRequest({ ...form, payment: payroll })).toEqual({ ...common, paytype: 'payroll' });
  expect(subscriptionRequest(form)).toEqual({
    ...common,
    paytype: 'credit_card',
    cardNumber: '4111 1111 1111 1111',
    cardVerificationValue: '123',
    cardFullName: 'ANA',
    cardMonth: '08',
    cardYear: '39',
    cardType: 'visa',
  });
});
