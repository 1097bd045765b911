import { appTheme } from '../../../components/theme';
import type { CompetitorPrice } from '../../../services/competitorPrices';
import { readAmount } from '../../../utils/amounts';

const priceOf = ({ vl_preco }: CompetitorPrice) => readAmount(vl_preco);

/** The pharmacies with a price, divided into those above and below the marketplace's own row. */
export function aroundOwnPrice(competitors: CompetitorPrice[], ownPrice: number) {
  const priced = competitors.filter(priceOf);
  const place = priced.findLastIndex(competitor => priceOf(competitor) <= ownPrice) + 1;
  return { above: priced.slice(0, place), below: priced.slice(place) };
}

/** The average saving compared with the other pharmacies; 0 if any of them is cheaper. */
export function averageSaving(competitors: CompetitorPrice[], ownPrice: number): number {
  const prices = competitors.map(priceOf).filter(Boolean);
  if (!ownPrice || !prices.length || prices.some(price => price < ownPrice)) return 0;
  return prices.reduce((sum, price) => sum + price, 0) / prices.length - ownPrice;
}

/** The difference between a pharmacy's price and the own one, always with a plus; the colour tells which one is lower. */
export function overPercent(competitor: CompetitorPrice, ownPrice: number) {
  const price = priceOf(competitor);
  if (!price || !ownPrice) return undefined;
  const [lower, higher] = [price, ownPrice].sort((a, b) => a - b);
  const percent = Math.round(((higher - lower) / lower) * 10_000) / 100;
  const color =
    price < ownPrice ? appTheme.economyGreen : price > ownPrice ? appTheme.redOrange : appTheme.blue148;
  return { text: `+${percent.toFixed(2)}%`, color };
}

/** The pharmacy's page. Accepts only web addresses: the service copies them from elsewhere, and sends "null" if missing. */
export function webAddress({ ds_url_farmacia }: CompetitorPrice): string | undefined {
  const address = ds_url_farmacia ?? '';
  return /^https?:\/\//i.test(address) ? address : undefined;
}
