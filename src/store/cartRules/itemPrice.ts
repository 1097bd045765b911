import type { LabDiscountTier, ProductSummary } from '../../types/catalogue';
import type { Coupon } from '../../types/coupons';
import type { StoreInfo } from '../../types/store';
import type { Flag, Numeric } from '../../types/values';
import { isOn, readAmount, toCents } from '../../utils/amounts';
import { formatMoney } from '../../utils/formatMoney';
import { readTiers } from './labTiers';
import { getPercentage, isStandingCoupon } from './linePrice';
import { showsPrice, withEffectiveStatus } from './productStatus';
import { basePrice } from './sellingPrice';

/** A product of a list or of the product page. */
export type PricedProduct = Pick<
  ProductSummary,
  | 'preco'
  | 'custo'
  | 'pcf'
  | 'vl_economy'
  | 'vl_min'
  | 'uf'
  | 'pc_med'
  | 'pmc'
  | 'json_pbm'
  | 'product_status_id'
  | 'next_product_status_id'
  | 'qt_real_stock'
  | 'vl_price_refund'
  | 'st_refund'
  | 'perc_co_payment_purchase'
  | 'preco_discount'
>;

export type Buyer = {
  /** The user shares the CPF for laboratory discounts. */
  consent: boolean;
  coupon: Coupon | null;
  /** The company subsidy that is left, and the part of it that the cart uses. */
  freeBalance: Numeric | null | undefined;
  subsidyInCart: number;
  st_dependent?: Flag;
  /** The subsidy is used up, and the user has been told so. */
  refund_limit_reached?: boolean;
};

export type ItemPrice = {
  preText: string;
  price: number;
  formattedPrice: string;
  postText: string;
  /** In percent; 0 for none. */
  discount: number;
  /** The price before the discount. */
  formattedMaxPrice: string;
  priceInfoText: string;
  json_pbm: LabDiscountTier[];
  usingBeforeCoupon: boolean;
  st_dependent?: Flag;
  refund_limit_reached?: boolean;
};

const percentOff = (full: number, price: number) =>
  full > 0 ? Math.max(0, Math.round(((full - price) / full) * 100)) : 0;

/** The price shown for a product: the amount that the cart would charge for one unit. */
export function itemPrice(item: PricedProduct, buyer: Buyer): ItemPrice {
  const tiers = readTiers(item);
  const usingBeforeCoupon = isStandingCoupon(buyer.coupon);
  const lowest = readAmount(item.vl_min);
  const shown: ItemPrice = {
    preText: '',
    price: 0,
    formattedPrice: 'R$ -',
    postText: !readAmount(item.preco) && lowest && item.uf ? ` em ${item.uf}` : '',
    discount: 0,
    formattedMaxPrice: '',
    priceInfoText: '',
    json_pbm: tiers,
    usingBeforeCoupon,
    st_dependent: buyer.st_dependent,
    refund_limit_reached: buyer.refund_limit_reached,
  };

  const own = basePrice(item);
  if (own) return { ...shown, ...ownPrice(item, own, tiers, buyer) };
  const [preText, price] = [
    ['A partir de ', lowest] as const,
    ['Preço médio ', readAmount(item.pc_med)] as const,
    ['Preço máximo ', readAmount(item.pmc)] as const,
  ].find(([, amount]) => amount) ?? ['Preço indisponível', 0];
  return { ...shown, preText, price, formattedPrice: price ? formatMoney(price) : 'R$ -' };
}

function ownPrice(
  item: PricedProduct,
  own: number,
  tiers: LabDiscountTier[],
  buyer: Buyer,
): Partial<ItemPrice> {
  const isPriceShown = showsPrice(withEffectiveStatus(item));
  const refundPrice = readAmount(item.vl_price_refund);
  const coPayment = readAmount(item.perc_co_payment_purchase);
  const isCovered = isOn(item.st_refund) && !isOn(buyer.st_dependent);
  const isSubsidised = isCovered && (coPayment > 0 || refundPrice > 0);
  // A subsidised line never takes a laboratory price.
  const hasTierPrice = buyer.consent && tiers[0]?.q === 1 && isPriceShown && !isSubsidised;
  const base = hasTierPrice ? tiers[0].v : own;
  const full = base + readAmount(item.vl_economy);
  const hasCoupon = isStandingCoupon(buyer.coupon);
  const afterCoupon = (amount: number) =>
    hasCoupon ? getPercentage(amount, buyer.coupon?.coupon_value ?? 0) : amount;
  const paid = afterCoupon(base);

  // With a standing coupon the company pays nothing.
  if (isSubsidised && !hasCoupon && !buyer.refund_limit_reached && (isPriceShown || refundPrice)) {
    const balance = Math.max(0, readAmount(buyer.freeBalance) - buyer.subsidyInCart);
    const subsidy = Math.max(0, paid - (refundPrice || readAmount(item.preco_discount)));
    const price = paid - Math.min(balance, subsidy);
    return {
      price,
      formattedPrice: formatMoney(price),
      priceInfoText: toCents(subsidy) > toCents(balance) ? 'Saldo insuficiente para cobertura total' : '',
      discount: refundPrice ? percentOff(paid, price) : coPayment,
      formattedMaxPrice: formatMoney(paid),
    };
  }
  // A user without coverage pays the refund price, unless the laboratory's price applies.
  if (refundPrice && !isCovered && !hasTierPrice) {
    const price = afterCoupon(refundPrice);
    return {
      price,
      formattedPrice: formatMoney(price),
      discount: percentOff(paid, price),
      formattedMaxPrice: formatMoney(paid),
    };
  }
  return {
    price: isPriceShown ? paid : 0,
    formattedPrice: isPriceShown && paid ? formatMoney(paid) : 'R$ -',
    discount: percentOff(full, paid),
    formattedMaxPrice: formatMoney(full),
  };
}

/** The most installments that the store allows for the price; none if even two would be below its smallest installment. */
export function installments(price: number, { vl_min_parcela, tx_juros = [] }: Partial<StoreInfo>) {
  const none = { qtdParcelas: 0, formattedParcelaValue: '' };
  const smallest = toCents(Number(vl_min_parcela ?? Number.NaN));
  if (!price || !(smallest * 2 < toCents(price))) return none;
  const tooMany = tx_juros.findIndex(({ qtd_parc }) => toCents(price) < smallest * qtd_parc);
  const rate = tooMany === -1 ? tx_juros.at(-1) : tx_juros[tooMany - 1];
  if (!rate) return none;
  return {
    qtdParcelas: rate.qtd_parc,
    formattedParcelaValue: formatMoney(price / rate.qtd_parc + (price * Number(rate.fee_perc)) / 100),
  };
}
