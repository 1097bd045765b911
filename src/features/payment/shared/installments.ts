import type { InstallmentRate } from '../../../types/store';
import { readAmount, roundToCents } from '../../../utils/amounts';

export interface InstallmentOption {
  /** The full amount, with interest. */
  total: number;
  /** The amount of one installment, not rounded. */
  value: number;
  installmentsQuantity: number;
  /** The interest per installment, as a fraction of the price; 0 without interest. */
  interestRate: number;
}

/**
 * The ways of paying `value` in installments, in the table's order. The first is always offered; the others when
 * each installment is above the minimum.
 */
export function installmentsDTO(
  rates: InstallmentRate[] | null | undefined,
  value: number,
  minInstallment?: number,
): InstallmentOption[] {
  return (rates ?? [])
    .map(({ qtd_parc, fee_perc }) => {
      const installmentsQuantity = Number(qtd_parc);
      const interestRate = readAmount(fee_perc) / 100;
      const total = roundToCents(value + value * interestRate * installmentsQuantity);
      return { total, value: total / installmentsQuantity, installmentsQuantity, interestRate };
    })
    .filter(
      (option, place) =>
        option.installmentsQuantity > 0 &&
        (place === 0 || (minInstallment !== undefined && option.value > minInstallment)),
    );
}
