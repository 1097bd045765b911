import type { DeliveryType, Section } from '../../types/delivery';
import { isOn, readAmount } from '../../utils/amounts';
import { paidByCompany } from './deliveryFee';

/** Position of a section in a new list. If it is missing there, the position of its partner's first section, or -1. */
export function findSection(
  sections: Section[],
  { id, partner_id }: { id: number; partner_id?: number },
): number {
  const ofPartner = (section: Section) => section.partner_id === partner_id;
  const same = sections.findIndex(section => section.id === id && ofPartner(section));
  return same === -1 ? sections.findIndex(ofPartner) : same;
}

/** Whether these pharmacies can sell the cart's lines. */
export const serveCart = (sections: Section[], cart: { sectionId: number; partner_id?: number }) =>
  findSection(sections, { id: cart.sectionId, partner_id: cart.partner_id }) !== -1;

/** What the lines allow; see `CartCheck`. */
type Contents = { expressOnly: boolean; inStockOnly: boolean; hasVerify5: boolean };

const isPlain = (type: DeliveryType) => !isOn(type.st_delivery_in_stock) && !isOn(type.st_delivery_express);

/**
 * What a section's delivery types offer, and which of them suit the cart. Of each kind only the first type is a
 * candidate, even when a later one is free: the list is in the pharmacy's order of preference.
 */
export function verifyAndSelectDeliveryType(
  current: DeliveryType | null,
  types: DeliveryType[] = [],
  { expressOnly, inStockOnly, hasVerify5 }: Contents,
) {
  let freeDelivery: DeliveryType | undefined;
  let possibleFreeDelivery: DeliveryType | undefined;
  /** Returns the candidate, and notes whether it is free, or free from some amount on. */
  const consider = (type: DeliveryType | undefined, replaces = false) => {
    if (!type) return undefined;
    const hasMinimum = readAmount(type.vl_min_amount_free_shipping) > 0;
    if (hasMinimum && (replaces || !possibleFreeDelivery)) possibleFreeDelivery = type;
    if (!readAmount(type.delivery_fee) && (replaces || !freeDelivery)) freeDelivery = type;
    return type;
  };

  const openExpress = types.filter(type => isOn(type.st_open) && isOn(type.st_delivery_express));
  const firstOf = {
    express: expressOnly ? openExpress[0] : undefined,
    inStock: inStockOnly ? types.find(type => isOn(type.st_delivery_in_stock)) : undefined,
    supplier: hasVerify5 ? types.find(type => type.product_status_id === 5) : undefined,
    plain: !inStockOnly && !hasVerify5 ? types.find(isPlain) : undefined,
  };
  // In the list's order, because the first free type counts; only the express type replaces an earlier one.
  for (const type of types) {
    if (type === firstOf.express) consider(type, true);
    if (type === firstOf.inStock || type === firstOf.supplier || type === firstOf.plain) consider(type);
  }
  const hasCandidate = Object.values(firstOf).some(Boolean);
  const plain = hasCandidate ? firstOf.plain : consider(types.find(isPlain));

  return {
    isExpressEnable: openExpress.length > 0,
    isSameDayEnable: openExpress.length > 0 || types.some(type => isOn(type.st_delivery_sameday)),
    isInStockEnable: types.some(type => isOn(type.st_delivery_in_stock)),
    verify5Enable: types.some(type => type.product_status_id === 5),
    expressDeliveryTime: openExpress.at(-1)?.nu_max_delivery_time ?? 0,
    freeDeliveryMin: readAmount(possibleFreeDelivery?.vl_min_amount_free_shipping),
    verifyDelivery: types.find(
      type =>
        type.id === current?.id &&
        stillFits(type, openExpress.length > 0, { expressOnly, inStockOnly, hasVerify5 }),
    ),
    freeDelivery,
    possibleFreeDelivery,
    verifyExpressDelivery: firstOf.express,
    verifyInStockDelivery: firstOf.inStock,
    verify5Delivery: firstOf.supplier,
    verifyNotInStockDelivery: plain,
  };
}

function stillFits(type: DeliveryType, hasOpenExpress: boolean, cart: Contents): boolean {
  const status = type.product_status_id;
  if (cart.expressOnly && isOn(type.st_open) && hasOpenExpress) return status === 1;
  return (
    (cart.inStockOnly && isOn(type.st_delivery_in_stock)) ||
    (status === 2 && !cart.inStockOnly && !cart.hasVerify5) ||
    (status === 5 && cart.hasVerify5)
  );
}

/** Chooses the cart's delivery type: the current one if it still fits, otherwise preferably one that is or can become free. */
export function chooseDeliveryType(
  current: DeliveryType | null,
  types: DeliveryType[],
  cart: Contents,
  companyPaysDelivery: boolean,
) {
  const found = verifyAndSelectDeliveryType(current, types, cart);
  const type =
    found.verifyDelivery ??
    found.freeDelivery ??
    found.possibleFreeDelivery ??
    found.verifyExpressDelivery ??
    found.verifyInStockDelivery ??
    found.verify5Delivery ??
    found.verifyNotInStockDelivery ??
    null;
  if (!type || !companyPaysDelivery) return { ...found, type, freeDelivery: Boolean(found.freeDelivery) };
  return {
    ...found,
    type: paidByCompany(type),
    freeDeliveryMin: 0,
    freeDelivery: false,
  };
}
