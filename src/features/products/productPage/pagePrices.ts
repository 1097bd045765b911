import type { ProductDetail } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

/** The price to strike through above the one shown: the highest one known, unless the product costs that much here. */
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

/** What somebody sees who can't buy the product: the best price that is known. */
export function informedPrice({ justo, pc, pmc }: ProductDetail, bestPrice: number): PriceLine {
  const lines = [
    { label: 'Melhor preço ao redor: ', color: '#18ccb6', price: bestPrice },
    { label: 'Preço médio: ', color: '#2695e2', price: readAmount(justo) },
    { label: 'Preço máximo: ', color: '#575757', price: readAmount(pc) || readAmount(pmc) },
  ];
  return lines.find(({ price }) => price) ?? { label: 'Preço indisponível! ', color: '#575757', price: 0 };
}

/** The lowest price in the state, for those who can't buy; left out when it stands in the main line already. */
export function statePrice({ vl_min }: ProductDetail, bestPrice: number): string | undefined {
  const lowest = readAmount(vl_min);
  return lowest && lowest !== bestPrice ? formatMoney(lowest, 2, 'R$') : undefined;
}
