import type { ProductDetail } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

/** The price to strike through above the shown one: a known higher price that isn't the pharmacy's own. */
export function strickenPrice(
  { pc, pmc, custo, justo, vl_economy }: ProductDetail,
  { bestPrice, shownPrice }: { bestPrice: number; shownPrice: number },
): string | undefined {
  // A product with a saving shows its former price beside the discount.
  if (readAmount(vl_economy) || !(bestPrice || readAmount(justo))) return undefined;
  const found = [pc, pmc].map(readAmount).find(price => price !== readAmount(custo) && price > shownPrice);
  return found ? formatMoney(found) : undefined;
}

export type PriceLine = { label: string; color: string; price: number };

/** The price shown to users who can't buy here: the best known one. */
export function informedPrice({ justo, pc, pmc }: ProductDetail, bestPrice: number): PriceLine {
  const lines = [
    { label: 'Melhor preço ao redor: ', color: '#18ccb6', price: bestPrice },
    { label: 'Preço médio: ', color: '#2695e2', price: readAmount(justo) },
    { label: 'Preço máximo: ', color: '#575757', price: readAmount(pc) || readAmount(pmc) },
  ];
  return lines.find(({ price }) => price) ?? { label: 'Preço indisponível! ', color: '#575757', price: 0 };
}

/** The lowest price in the state, for users who can't buy here; undefined if it is already shown as the main price. */
export function statePrice({ vl_min }: ProductDetail, bestPrice: number): string | undefined {
  const lowest = readAmount(vl_min);
  return lowest && lowest !== bestPrice ? formatMoney(lowest, 2, 'R$') : undefined;
}
