/*
 * Renders delivery pickers against hand-made states, so that each variant can be looked at without
 * a real cart or account. Two small builders fill in the common fields of delivery types and cart
 * lines, and a base state combines their results. The variants are spread copies of that base with
 * a few fields replaced, and each sample hands one state to WithState around the component it
 * shows. The last sample works differently: its state is empty and its rows arrive through props.
 */
import { DeliveryPlaceBox } from '../../features/cart/shared/DeliveryPlaceBox';
import { DeliveryTypeList } from '../../features/cart/shared/DeliveryTypeList';
import type { CartItem } from '../../types/cart';
import type { DeliveryType } from '../../types/delivery';
import { Sample, Samples } from '../Sample';
import { type SampleState, WithState } from '../WithState';

/**
 * The spread comes last, so anything in fields wins over the defaults: the first entry of types
 * ends with a fee of 14.9, while the second keeps 7.
 */
const type = (id: number, name: string, fields: Partial<DeliveryType>): DeliveryType => ({
  id,
  no_delivery_group_app: name,
  ds_delivery_time: 'Receba em até 2 dias úteis',
  product_status_id: 2,
  delivery_fee: 7,
  ...fields,
});

/**
 * Order matters, because other code here picks entries by position: types[4] is id 5, types[1] is
 * id 2, and slice(2, 5) takes ids 3, 4 and 5.
 */
const types = [
  type(1, 'Entrega rápida', { st_delivery_express: 1, st_open: 1, delivery_fee: 14.9 }),
  type(2, 'Em estoque', { st_delivery_in_stock: 1 }),
  type(3, 'Sem controlados', { st_delivery_controlled: 0 }),
  type(4, 'Sem refrigerados', { st_delivery_thermolabile: 0 }),
  type(5, 'Leva tudo', {}),
  type(6, 'Grátis a partir de R$ 100', { vl_min_amount_free_shipping: 100 }),
];

const line = (id: number, nm: string, fields: Partial<CartItem>) => ({
  id,
  ia: id,
  nm,
  qtd: 1,
  vl: 60,
  ...fields,
});

/**
 * The totals and flags are literals that nothing here derives from the lines, so they must be kept
 * in step by hand: two lines of 60 go with cartTotal 120, and the two flagged lines go with
 * hasControlledMedicine and refrigerationNeeded.
 */
const state: SampleState = {
  persistedCart: { delivery: { address_id: 1, local: 'Casa', address: 'Rua Augusta, 1508, Consolação' } },
  cart: {
    cart: [
      line(1, 'Clonazepam 2 mg', { st_receita_obrigatoria: 1 }),
      line(2, 'Insulina NPH', { st_need_refrigeration: 1 }),
    ],
    cartTotal: 120,
    hasControlledMedicine: true,
    refrigerationNeeded: true,
    hasExpress: true,
    isExpressEnable: true,
    // Shows all delivery types side by side.
    hasVerify5: true,
    sections: [{ id: 1, partner_id: 1, delivery_types: types }],
    sectionIndex: 0,
    deliveryType: types[4],
  },
};

/**
 * Spreads are shallow, so cart has to be spread again or its lines and flags would be lost. The
 * inherited deliveryType is id 5, which the slice still contains as its last entry.
 */
const withSubsidy: SampleState = {
  ...state,
  user: { st_delivery_fee_with_subsidy_balance: 1 },
  cart: {
    ...state.cart,
    deliverySubsidyValue: 2,
    sections: [{ id: 1, partner_id: 1, delivery_types: types.slice(2, 5) }],
  },
};

const withLocker = {
  tx_alert_locker: 'Retire o seu pedido em até 48 horas: depois disso ele volta à farmácia.',
};

/**
 * Spreading persistedCart again keeps the delivery address next to the added card.
 */
const feeApart: SampleState = {
  ...state,
  user: { st_not_payroll_disc_deliv_fee: 1 },
  persistedCart: { ...state.persistedCart, my_card: { id: 4, name: 'Desconto em Folha' } },
};

export default function Delivery() {
  return (
    <Samples>
      <Sample name="DeliveryPlaceBox: each type with its check">
        <WithState state={state}>
          <DeliveryPlaceBox />
        </WithState>
      </Sample>
      <Sample name="DeliveryPlaceBox: the subsidy pays a part">
        <WithState state={withSubsidy}>
          <DeliveryPlaceBox />
        </WithState>
      </Sample>
      <Sample name="DeliveryPlaceBox: the company pays">
        <WithState state={{ ...state, user: { st_company_delivery_fee: 1 } }}>
          <DeliveryPlaceBox store={withLocker} />
        </WithState>
      </Sample>
      <Sample name="DeliveryPlaceBox: the fee is paid apart, no list">
        <WithState state={feeApart}>
          <DeliveryPlaceBox showItems={false} />
        </WithState>
      </Sample>
      <Sample name="DeliveryPlaceBox: an exam at home">
        <WithState state={state}>
          <DeliveryPlaceBox exam examId={1} />
        </WithState>
      </Sample>
      <Sample name="DeliveryTypeList: of a compounded medicine">
        <WithState state={{}}>
          <DeliveryTypeList
            isCompounded
            selected={types[1]}
            data={[type(1, 'Entrega grátis', { delivery_id: 16 }), type(2, 'Entrega expressa', {})]}
          />
        </WithState>
      </Sample>
    </Samples>
  );
}
