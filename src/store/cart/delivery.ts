import type { DeliveryChoice, DeliveryType, Section } from '../../types/delivery';

export const Types = {
  SET_SECTIONS: 'cart/SET_SECTIONS',
  SET_SELECTED_SECTION: 'cart/SET_SELECTED_SECTION',
  SET_LOADING: 'cart/SET_LOADING',
  SECTIONS_ON_ERROR: 'cart/SECTIONS_ON_ERROR',
  RESET_SECTIONS: 'sections/RESET_SECTIONS',
  SET_DELIVERY_TYPE: 'cart/SET_DELIVERY_TYPE',
  SET_DELIVERY_TYPE_ITEMS: 'cart/SET_DELIVERY_TYPE_ITEMS',
  VERIFY_DELIVERY_TYPE: 'cart/VERIFY_DELIVERY_TYPE',
  SET_COMPOUNDED_DELIVERY_TYPE_ITEMS: 'cart/SET_COMPOUNDED_DELIVERY_TYPE_ITEMS',
  SET_COMPOUNDED_DELIVERY_TYPE: 'cart/SET_COMPOUNDED_DELIVERY_TYPE',
  GET_COMPOUNDED_DELIVERY_TYPE: 'cart/GET_COMPOUNDED_DELIVERY_TYPE',
  SAVE_AVAILABILITY: 'cart/SAVE_AVAILABILITY',
} as const;

/** The pharmacies that sell at the delivery place, and how they deliver. */
export interface DeliveryState {
  sections: Section[];
  /** The place that `sections` are for: still the previous one while a new place's sections are loading, or if that failed. */
  sectionsPlace: DeliveryChoice | null;
  /** Position of the section in use; -1 for none. */
  sectionIndex: number;
  /** The sections are being loaded, or loading them failed. */
  loading: boolean;
  sectionError: boolean;
  deliveryType: DeliveryType | null;
  deliveryTypeItems: DeliveryType[];
  /** What the section's delivery types offer. */
  isExpressEnable: boolean;
  /** In hours. */
  expressDeliveryTime: number;
  isInStockEnable?: boolean;
  verify5Enable: boolean;
  isSameDayEnable: boolean;
  /** Order amount from which delivery is free; 0 for none. */
  freeDeliveryMin: number;
  freeDelivery: boolean | null;
  compoundedDeliveryTypeItems: DeliveryType[];
  compoundedDeliveryType: DeliveryType | null;
  /** The place that the compounded types are for: still the previous one while those of a new place are loading. */
  compoundedPlace: DeliveryChoice | null;
}

/** The state of a place without pharmacies. */
export const noDelivery = {
  sections: [],
  sectionIndex: -1,
  deliveryType: null,
  deliveryTypeItems: [],
  isExpressEnable: false,
  expressDeliveryTime: 0,
  isInStockEnable: false,
  verify5Enable: false,
  isSameDayEnable: false,
  freeDeliveryMin: 0,
  freeDelivery: null,
  compoundedDeliveryTypeItems: [],
  compoundedDeliveryType: null,
  compoundedPlace: null,
};

export const initialDelivery: DeliveryState = {
  ...noDelivery,
  sectionsPlace: null,
  loading: false,
  sectionError: false,
};

export const Creators = {
  /** `place`: the place of the sections; can be left out if it is the same as before. */
  setSections: (sections: Section[], place?: DeliveryChoice) => ({
    type: Types.SET_SECTIONS,
    payload: { sections, place },
  }),
  setSection: (sectionIndex: number) => ({ type: Types.SET_SELECTED_SECTION, payload: { sectionIndex } }),
  setLoading: (loading: boolean) => ({ type: Types.SET_LOADING, payload: { loading } }),
  onGetSectionsError: () => ({ type: Types.SECTIONS_ON_ERROR }),
  /** Without the flags, this is the user's choice, and an effect updates the totals. A caller with flags updates them itself. */
  setDeliveryType: (
    deliveryType: DeliveryType | null,
    isExpressEnable?: boolean,
    expressDeliveryTime?: number,
    isInStockEnable?: boolean,
    verify5Enable?: boolean,
    isSameDayEnable?: boolean,
    freeDeliveryMin?: number,
    freeDelivery?: boolean,
  ) => ({
    type: Types.SET_DELIVERY_TYPE,
    payload: {
      deliveryType,
      isExpressEnable,
      expressDeliveryTime,
      isInStockEnable,
      verify5Enable,
      isSameDayEnable,
      freeDeliveryMin,
      freeDelivery,
    },
  }),
  setDeliveryTypeItems: (
    deliveryTypeItems: DeliveryType[],
    isExpressEnable: boolean,
    expressDeliveryTime: number,
    isInStockEnable: boolean,
  ) => ({
    type: Types.SET_DELIVERY_TYPE_ITEMS,
    payload: { deliveryTypeItems, isExpressEnable, expressDeliveryTime, isInStockEnable },
  }),
  verifyDeliveryType: () => ({ type: Types.VERIFY_DELIVERY_TYPE }),
  setCompoundedDeliveryTypeItems: (
    compoundedDeliveryTypeItems: DeliveryType[],
    compoundedPlace: DeliveryChoice | null = null,
  ) => ({
    type: Types.SET_COMPOUNDED_DELIVERY_TYPE_ITEMS,
    payload: { compoundedDeliveryTypeItems, compoundedPlace },
  }),
  setCompoundedDeliveryType: (compoundedDeliveryType: DeliveryType | null) => ({
    type: Types.SET_COMPOUNDED_DELIVERY_TYPE,
    payload: { compoundedDeliveryType },
  }),
  getCompoundedDeliveryType: () => ({ type: Types.GET_COMPOUNDED_DELIVERY_TYPE }),
};
