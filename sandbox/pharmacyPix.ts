/*
 * Simulates paying a pharmacy's Pix code in two steps that share `state.pharmacyPix`. `startPix`
 * reads the code and stores an unpaid payment; `confirmPix` finds it by its id and books the
 * amount. Both ask `refusalOf` first, and the money comes from a request's subsidy or from the
 * payroll limit.
 */
import { benefitOf } from './benefits';
import { cents, moveRefund, readPixCode, refundsOf } from './refunds';
import { failure, type Handler, type SandboxRequest, success } from './routes';
import { nextId, type State } from './state';

/** A Pix payment at a pharmacy's counter: `startPix` checks it, `confirmPix` pays it. */
export type PharmacyPix = {
  id: number;
  user_id: number;
  /** The text of the pharmacy's code, which can be paid once. */
  code: string;
  value: number;
  /** The approved request whose subsidy pays; without one the payroll pays. */
  refundId?: number;
  isPaid?: boolean;
};

/** Returns why a payment is refused; `undefined` if it may be made. */
function refusalOf(state: State, { user_id, code, value, refundId }: PharmacyPix) {
  const refund = refundsOf(state, user_id).find(({ id }) => id === refundId);
  // A request id that isn't among the user's own finds no refund, so its status isn't 6 and it is
  // refused too.
  if (refundId && refund?.status !== 6) return 'Esta solicitação não está liberada para pagamento.';
  // Only paid entries count, so a code can be started several times until one of them is
  // confirmed.
  if (state.pharmacyPix.some(each => each.isPaid && each.code === code)) return 'Este QR Code já foi pago.';
  const { subsidyLimit, subsidyUsed, payrollLimit, payrollUsed } = benefitOf(state, user_id);
  const free = refundId ? subsidyLimit - subsidyUsed : payrollLimit - payrollUsed;
  // A value equal to the free amount still passes.
  if (value > cents(free)) return 'O seu saldo não é suficiente para esta compra.';
}

const FAILED = 'Pagamento não realizado';

export const startPix: Handler = (state, { body }: SandboxRequest) => {
  const fields = readPixCode(String(body.emv));
  const value = Number(fields['54']);
  // A missing amount gives `NaN` and an amount of zero gives 0; both are refused here.
  if (!value) return failure('Este não é um QR Code de pagamento por Pix.', 'QR Code inválido');
  const payment: PharmacyPix = {
    id: nextId(state),
    user_id: Number(body.user_id),
    code: body.emv,
    value,
    refundId: body.refund_request_id,
  };
  const refusal = refusalOf(state, payment);
  if (refusal) return failure(refusal, FAILED);
  state.pharmacyPix.push(payment);
  return success({
    transaction_pix_id: payment.id,
    transaction_identification: `TX${payment.id}`,
    end_to_end_id: `E2E${payment.id}`,
    vl_pix: value.toFixed(2),
    ds_name: fields['59'],
    nu_document: '12345678000190',
    ds_pix_key: 'caixa@farmacia.test',
    ds_pix_key_type: 'E-mail',
    nu_account: '12345-6',
    nm_bank: 'Banco do Vale',
  });
};

/** Pays once, even if a payment is confirmed again after a lost response. */
export const confirmPix: Handler = (state, { body }) => {
  const payment = state.pharmacyPix.find(({ id }) => id === Number(body.transaction_pix_id));
  if (!payment || body.end_to_end_id !== `E2E${payment.id}`)
    return failure('Leia o QR Code novamente.', FAILED);
  // Must come before `refusalOf`, which would find this payment's own code among the paid ones and
  // refuse the repeat.
  if (payment.isPaid) return success();
  // Checked again because another payment may have used the balance or the code since `startPix`.
  const refusal = refusalOf(state, payment);
  if (refusal) return failure(refusal, FAILED);
  payment.isPaid = true;
  const { user_id, value, refundId } = payment;
  const benefit = benefitOf(state, user_id);
  const refund = refundsOf(state, user_id).find(({ id }) => id === refundId);
  if (refund) {
    benefit.subsidyUsed = cents(benefit.subsidyUsed + value);
    moveRefund(refund, 8).value = value;
    return success();
  }
  benefit.payrollUsed = cents(benefit.payrollUsed + value);
  // A payroll payment has no request to move on, so it gets an entry of its own among the refunds.
  state.refunds.push({
    id: nextId(state),
    user_id,
    type: 2,
    status: 2,
    created: new Date(),
    movedAt: Date.now(),
    isLive: true,
    isPayroll: true,
    value,
    prescriptions: [],
  });
  return success();
};
