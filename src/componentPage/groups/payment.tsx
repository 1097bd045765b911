/*
 * Renders the payment and cart components against made-up data, mostly to compare how one
 * component reacts to different carts. The constants at the top describe cards, a store and
 * totals; `sections` combines them into cases, and the page wraps each case in `WithState`, so
 * that the component finds the chosen card in the state while the totals reach it as props.
 * Components that need no special state get their values directly. Changing a shared constant
 * therefore changes several samples at once.
 */
import { useState } from 'react';
import { ServiceInfo } from '../../components/dialogs/ServiceInfo';
import { View } from '../../components/uiKit';
import { CartHeader } from '../../features/cart/shared/CartHeader';
import { RefundControlView } from '../../features/cart/shared/RefundControlView';
import { SubsidyValueTag } from '../../features/cart/shared/SubsidyValueTag';
import { CreditCardView } from '../../features/payment/shared/CreditCardView';
import { DeliveryPaymentSelect } from '../../features/payment/shared/DeliveryPaymentSelect';
import { InstallmentsSelector } from '../../features/payment/shared/InstallmentsSelector';
import { MyCards } from '../../features/payment/shared/MyCards';
import { PaymentSection } from '../../features/payment/shared/PaymentSection';
import { PriceRow } from '../../features/payment/shared/PriceRow';
import type { SavedCard } from '../../types/payment';
import { settings } from '../../utils/settings';
import { Sample, Samples } from '../Sample';
import { type SampleState, WithState } from '../WithState';

/**
 * The brand doubles as the id, so two calls with the same brand give separate objects with equal
 * ids. The card list below relies on this: its `selectedCard` is a second `cardOf('ELO')`, which
 * can match the listed one by id but not by reference. Case counts too: 'Master' and 'MASTER' are
 * different ids.
 */
const cardOf = (brand: string): SavedCard => ({
  id: brand,
  data: { brand, display_number: 'XXXX-XXXX-XXXX-1111', month: 8, year: 2031, holder_name: 'ANA LIMA' },
});
/**
 * Carries its label in `nm`, so the places that put it into the state as the chosen card add
 * `name` by spreading. The id 16 is repeated by hand in `tp_pgto` and in a `selectedCard` below;
 * change them together.
 */
const pix = { id: 16, nm: 'Pix', ic: settings.PIX_LOGO_URL };
/**
 * Used as the chosen card in three of the cases, with only the totals or the rest of the state
 * differing.
 */
const payroll = { id: 4, name: 'Desconto em Folha', ic: `${settings.IMAGE_HOST}/badges/receipt.png` };

/**
 * One entry for each count from 1 to 6. Counts 1 to 3 get the rate 0 and 4 to 6 get 1.99, so the
 * card case, with 3 instalments, sits on the last count without a fee.
 */
const rates = [1, 2, 3, 4, 5, 6].map(count => ({ qtd_parc: count, fee_perc: count < 4 ? 0 : 1.99 }));
/**
 * The limit of 200 less the 50 already used leaves 150. The low-balance case depends on this
 * difference, so adjust its total whenever either number changes.
 */
const store = {
  limit_discount: 200,
  value_used: 50,
  dt_day_invoice: '05/02/2027',
  vl_min_parcela: 20,
  tx_juros: rates,
  st_pay_app: 1,
  st_pay_delivery: 1,
  st_pay_pix: 1,
};

/**
 * Base totals that the cases spread first and then override; a key written after the spread wins.
 */
const order = { total: 112.9, totalWithFee: 112.9, totalForInstallment: 112.9 };
/**
 * Needs its own state because the fee case depends on three slices together: the chosen card, the
 * user's flag and the cart's delivery type.
 */
const withFee: SampleState = {
  persistedCart: { my_card: payroll },
  user: { st_not_payroll_disc_deliv_fee: 1 },
  cart: { deliveryType: { id: 1, delivery_fee: 9.9 }, cartTotal: 100 },
};

/**
 * Props are typed from the component's own parameter, so a changed signature shows up here as a
 * type error. The name is also the React key and must stay unique. With the store above, 112.9
 * fits into the remaining 150, while 150.01 exceeds it by one cent. The booking case passes
 * neither a store nor the totals with fee.
 */
const sections: [name: string, state: SampleState, props: Parameters<typeof PaymentSection>[0]][] = [
  ['nothing chosen', {}, { ...order, store }],
  ['a card', { persistedCart: { my_card: cardOf('VISA') }, cart: { installments: 3 } }, { ...order, store }],
  ['Pix', { persistedCart: { my_card: { ...pix, name: 'Pix' } } }, { ...order, store }],
  ['payroll discount', { persistedCart: { my_card: payroll } }, { ...order, store }],
  ['its balance is too low', { persistedCart: { my_card: payroll } }, { ...order, total: 150.01, store }],
  ['the delivery fee is paid apart', withFee, { ...order, store }],
  ['a booking', { persistedCart: { my_card: cardOf('MASTER') } }, { total: 80, at_appointments_cart: true }],
];

/**
 * Holds the switch's value, since the control only reports changes through `changeValue`. The tag
 * inside reads the same value, so both turn together.
 */
function Subsidy() {
  const [isUsed, setUsed] = useState(true);
  return (
    <RefundControlView enabled={isUsed} changeValue={setUsed}>
      <SubsidyValueTag subsidyValue={5} usingRefundValue={isUsed} style={{ alignSelf: 'flex-start' }} />
    </RefundControlView>
  );
}

/**
 * The three instalment selectors share one `WithState`, where the cart has 3 instalments and the
 * exam 1; `onExam` tells the last two apart from the first.
 */
export default function Payment() {
  return (
    <Samples>
      {sections.map(([name, state, props]) => (
        <Sample key={name} name={`PaymentSection: ${name}`}>
          <WithState state={state}>
            <PaymentSection {...props} />
          </WithState>
        </Sample>
      ))}
      <Sample name="DeliveryPaymentSelect: by card">
        <WithState state={{ persistedCart: { my_delivery_payment: { tp_pgto: 3, item: cardOf('ELO') } } }}>
          <DeliveryPaymentSelect />
        </WithState>
      </Sample>
      <Sample name="DeliveryPaymentSelect: by Pix">
        <WithState state={{ persistedCart: { my_delivery_payment: { tp_pgto: 16, item: null } } }}>
          <DeliveryPaymentSelect />
        </WithState>
      </Sample>
      <WithState state={{ cart: { installments: 3, exam_installments: 1 } }}>
        <Sample name="InstallmentsSelector: the cart's">
          <InstallmentsSelector value={112.9} valueForShow={112.9} interestRate={rates} />
        </Sample>
        <Sample name="InstallmentsSelector: an exam's">
          <InstallmentsSelector onExam value={80} valueForShow={80} interestRate={rates} />
        </Sample>
        <Sample name="InstallmentsSelector: a single way, already chosen">
          <InstallmentsSelector onExam value={8} valueForShow={8} interestRate={rates} />
        </Sample>
      </WithState>
      <Sample name="MyCards: in the cart" height={600}>
        <WithState state={{ persistedCart: { my_card: { ...pix, name: 'Pix' } } }}>
          <MyCards at_cart store={store} total={112.9} back={() => undefined} />
        </WithState>
      </Sample>
      <Sample name="CreditCardView">
        {['VISA', 'Master', 'ELO'].map(brand => (
          <View key={brand} row mb="10px">
            <CreditCardView isCreditCard item={cardOf(brand)} selectedCard={cardOf('ELO')} />
          </View>
        ))}
        <View row mb="10px">
          <CreditCardView item={pix} selectedCard={{ id: 16, name: 'Pix' }} />
        </View>
        <View row>
          <CreditCardView item={pix} usePixText={false} usePixInfo={false} width="100%" />
        </View>
      </Sample>
      <Sample name="PriceRow">
        <PriceRow label="Subtotal" value={120} />
        <PriceRow label="Cupom" value={12.5} discount />
        <PriceRow label="Juros" value="6.74" plus />
        <PriceRow label="Entrega" value="Grátis" isText />
        <PriceRow label="Taxa de serviço" value={3} IconInfo={FeeInfo} />
        <PriceRow label="Total" value={0} big alwaysShow />
      </Sample>
      <Sample name="RefundControlView, SubsidyValueTag">
        <Subsidy />
        <RefundControlView />
        <SubsidyValueTag usingRefundValue style={{ alignSelf: 'flex-start', marginTop: 10 }} />
      </Sample>
      <Sample name="CartHeader">
        <CartHeader arrowDown onPress={() => undefined} onClean={() => undefined} />
        <CartHeader onPress={() => undefined} onClean={() => undefined} />
      </Sample>
    </Samples>
  );
}

/**
 * Declared after the page that uses it, which works because the name is read only when the page
 * renders, after the module has been evaluated. Using it in a constant above, such as `sections`,
 * would throw on load.
 */
const FeeInfo = () => <ServiceInfo description="Mantém o aplicativo e o atendimento." />;
