import type {
  CartItem,
  CartProduct,
  CartQuantities,
  CartTotals,
  PrescriptionFile,
  PrescriptionSet,
} from '../../types/cart';
import type { Numeric } from '../../types/values';
import type { Units } from '../cartRules/cartLine';

export const Types = {
  SET_CART: 'cart/SET_CART',
  ADD_TO_CART: 'cart/ADD_TO_CART',
  ON_ADD: 'cart/ON_ADD',
  ON_SUBSTRACT: 'cart/ON_SUBSTRACT',
  ON_REMOVE: 'cart/ON_REMOVE',
  SET_USE_REFUND: 'cart/SET_USE_REFUND',
  SET_REFUND_PERSON: 'cart/SET_REFUND_PERSON',
  SET_PRODUCT_INFORMATION: 'cart/SET_PRODUCT_INFORMATION',
  SET_CPF_PERMISSIONS: 'cart/SET_CPF_PERMISSIONS',
  ERASE_CART: 'cart/ERASE_CART',
  ERASE_CART_DATA: 'cart/ERASE_CART_DATA',
  TAKE_ORDERED: 'cart/TAKE_ORDERED',
  RESET_CART: 'cart/RESET_CART',
  VERIFY_CART_TIME: 'cart/VERIFY_CART_TIME',
  SET_PRESCRIPTIONS: 'cart/SET_PRESCRIPTIONS',
  SET_REQUEST_ID: 'cart/SET_REQUEST_ID',
  ORDER_SENT: 'cart/ORDER_SENT',
} as const;

/** An order that was sent, as it is noted until its answer is known. */
export type SentOrder = {
  units: Units[];
  /** Its prescriptions. */
  files?: Pick<PrescriptionFile, 'id'>[];
  /** By this the orders service recognises the order. */
  mark: string;
  /** When it was last sent, in milliseconds. */
  sentAt: number;
  /** The ids of its buyer's older orders, unless these couldn't be read. */
  olderIds?: number[];
};

/** The cart's products, and the order that was sent last. */
export interface LinesState extends CartTotals {
  cart: CartItem[];
  cartDict: CartQuantities;
  /** When the lines last changed: 0 before the first change, a text after a restart. */
  cartTime: Date | string | 0;
  /** Whether the last change added a line. */
  addedToCart: boolean;
  /** The pharmacy section that sells the lines: its present position, id and partner. Set with the first line. */
  sectionIndexCart: number;
  sectionId: number;
  partner_id?: number;

  prescriptions: PrescriptionSet | null;
  /** The earlier order that is being bought again. */
  requestId: number | null;
  /** The last order, until its answer is known. It stays when the cart is emptied. */
  unanswered: SentOrder | null;
  /** Increases when a purchase ends, which tells a cart from a later one with the same products. */
  cartNumber: number;
  /** The user lets laboratories have the CPF for their discounts. */
  cpfPermissions: boolean;
  useRefund: boolean;
}

/** What is reset when the cart is emptied or filled with an earlier order. */
export const noLines = {
  cart: [],
  cartDict: {},
  cartTotal: 0,
  cartSize: 0,
  totalSubsidyValue: 0,
  deliverySubsidyValue: 0,
  hasPbm: false,
  prescriptions: null,
  requestId: null,
};

export const initialLines: LinesState = {
  ...noLines,
  unanswered: null,
  cartNumber: 0,
  cartTime: 0,
  addedToCart: false,
  sectionIndexCart: -1,
  sectionId: -1,
  partner_id: 0,
  cpfPermissions: false,
  useRefund: true,

  economy: 0,
  hasMedicine: false,
  hasMedicineOnly: false,
  hasExpress: false,
  expressOnly: false,
  hasInStock: false,
  inStockOnly: false,
  hasVerify5: false,
  refrigerationNeeded: false,
  hasControlledMedicine: false,
  refundProductsValidated: false,
  hasCoverage: false,
  coverageProductsOnly: false,
};

type Contents = { cart: CartItem[]; cartDict?: CartQuantities; addedToCart?: boolean };

export const Creators = {
  setCart: ({ cart, cartDict, addedToCart }: Contents) => ({
    type: Types.SET_CART,
    payload: { cart, cartDict, addedToCart } as Contents & { requestId?: number },
  }),
  /** Replaces the lines with those of an earlier order, whose id the new order will carry. */
  buyAgain: (cart: CartItem[], requestId: number) => ({
    type: Types.SET_CART,
    payload: { cart, requestId } as Contents & { requestId?: number },
  }),
  addToCart: (cartItem: CartProduct, confirmedByUser = false, onCart = false, from = '') => ({
    type: Types.ADD_TO_CART,
    payload: { cartItem, confirmedByUser, onCart, from },
  }),
  onAdd: (index: number) => ({ type: Types.ON_ADD, payload: { index } }),
  onSubstract: (index: number) => ({ type: Types.ON_SUBSTRACT, payload: { index } }),
  onRemove: (index: number) => ({ type: Types.ON_REMOVE, payload: { index } }),
  setUseRefund: (index: number) => ({ type: Types.SET_USE_REFUND, payload: { index } }),
  setRefundPerson: (index: number, person: { value: Numeric; name: string }) => ({
    type: Types.SET_REFUND_PERSON,
    payload: { index, employee_id: person.value, employee_name: person.name },
  }),
  setProductsInformation: (totals: CartTotals) => ({
    type: Types.SET_PRODUCT_INFORMATION,
    payload: totals,
  }),
  setCpfPermissions: (validation: boolean) => ({ type: Types.SET_CPF_PERMISSIONS, payload: { validation } }),
  /** Empties the cart and resets the choices made at checkout; the delivery place and its sections stay. */
  eraseCard: () => ({ type: Types.ERASE_CART, payload: {} }),
  /** Empties the cart, but keeps the other choices made at checkout, such as the coupon. */
  eraseCardData: () => ({ type: Types.ERASE_CART_DATA, payload: {} }),
  /** Removes ordered products, and the choices made for their order, from a cart that holds other products too. */
  takeOrdered: (units: Units[], files: Pick<PrescriptionFile, 'id'>[] = []) => ({
    type: Types.TAKE_ORDERED,
    payload: { units: units.map(({ ia, qtd }) => ({ ia, qtd })), files },
  }),
  resetCart: () => ({ type: Types.RESET_CART }),
  verifyCartTime: () => ({ type: Types.VERIFY_CART_TIME }),

  setPrescriptions: (prescriptions: PrescriptionSet | null) => ({
    type: Types.SET_PRESCRIPTIONS,
    payload: { prescriptions },
  }),
  setRequestId: (requestId: number | null) => ({ type: Types.SET_REQUEST_ID, payload: { requestId } }),
  /** Notes an order before it is sent. Without `order`, drops the note, because the answer is known. */
  orderSent: (order?: SentOrder) => ({
    type: Types.ORDER_SENT,
    payload: { unanswered: order ?? null },
  }),
};
