/*
 * Lets the user answer an order line by line, choose delivery and installments, and then confirm
 * or cancel. `useNegotiation` holds the data and the actions, and this screen mostly arranges
 * them. The route's flags select the variant: a quote (`isManipulate`) leads to payment in
 * `CompoundCart`, while a change or a prescription problem can be cancelled with a button. The
 * answers to the lines are given in `NegotiationItem`, which writes to the store itself.
 */
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { NegotiationParams, ScreenProps } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { DeliveryTypeList } from '../../cart/shared/DeliveryTypeList';
import { InstallmentsSelector } from '../../payment/shared/InstallmentsSelector';
import { CompoundCart } from '../compounded/CompoundCart';
import { CancelOrderSheet } from '../shared/CancelOrderSheet';
import { ChangeHeader } from './ChangeHeader';
import { NegotiationItem } from './NegotiationItem';
import { useNegotiation } from './useNegotiation';
import { ValueRows } from './ValueRows';

/**
 * Lets the user answer a pharmacy's change, quote or refusal of a prescription. The key resets the screen for another
 * order.
 */
export const Negotiation = ({ route }: ScreenProps<'Negotiation'>) => (
  <Answer key={route.params?.purchaseId} {...route.params} />
);

function Answer(params: NegotiationParams) {
  const { purchaseId, isManipulate, isPrescriptionProblem } = params;
  const { info, store, totals, list, delivery, ...state } = useNegotiation(params);
  // Checked before the loading screen: after a failure `info` may be missing, and the user would
  // wait without a way to retry.
  if (state.hasFailed) {
    return <LoadFailed title="Não foi possível carregar o seu pedido" onRetry={state.load} />;
  }
  // Compared with undefined so that an empty message would count as busy as well.
  const isBusy = state.waiting !== undefined;
  // Also covers the time in which an answer is being sent, so the lines and buttons can't be
  // pressed then. Below this point `info`, `store` and `totals` are known to exist.
  if (!info || !store || !totals || isBusy) return <LoadingScreen message={state.waiting} />;

  const coupon = info.coupon_info;
  // True when the order has a coupon but the totals take nothing off for it: a `coupomValue` of 0
  // or a missing one shows the warning, 15 doesn't. Coupons of use "B" are exempt from it.
  const isCouponLost = coupon?.tp_use_coupon && coupon.tp_use_coupon !== 'B' && !Number(totals.coupomValue);
  // The indexes given to the lines are also those under which their answers are stored, so `list`
  // mustn't be sorted or filtered just for display. The installments belong to the order: the
  // selector gets their count and setter through `ofOrder`, which leaves the cart's own choice
  // alone.
  return (
    <View flex={1} bg="white">
      <ScrollView flex={1} contentContainerStyle={{ padding: 15, gap: 12 }}>
        {!isManipulate && !isPrescriptionProblem && <ChangeHeader purchaseId={purchaseId} info={info} />}
        <Text bold subtitle color="#424242" accessibilityRole="header">
          {isManipulate ? 'Seu orçamento' : 'Seus produtos'}
        </Text>
        {list.map((line, index) => (
          <NegotiationItem
            key={line.id}
            item={line}
            data={list}
            index={index}
            isManipulate={isManipulate}
            isPrescriptionProblem={isPrescriptionProblem}
          />
        ))}
        <DeliveryTypeList
          data={state.options}
          selected={delivery}
          isCompounded
          onSelect={({ id }) => state.chooseDelivery(id)}
        />
        <ValueRows params={params} info={info} totals={totals} />
        {state.installments && (
          <InstallmentsSelector
            value={totals.totalForInstallment}
            valueForShow={totals.totalWithFee}
            minInstallmentValue={readAmount(store.vl_min_parcela)}
            interestRate={store.tx_juros}
            ofOrder={{ count: state.installments, choose: state.chooseInstallments }}
          />
        )}
      </ScrollView>
      <View px="15px" py="10px" gap={6}>
        {isCouponLost && (
          <Text center color={appTheme.redOrange}>
            {`Atenção! Cupom não aplicado para compras menores que ${formatMoney(readAmount(coupon.min_price))}.`}
          </Text>
        )}
        <BtnGradientDefault
          btnLabel="Confirmar"
          btnDisabled={state.isEmpty}
          onPress={state.onPressConfirm}
          btnSize={{ minHeight: 50 }}
          btnRadius={{ borderRadius: 8 }}
          btnTextSize={{ fontSize: 19 }}
        />
        {!isManipulate && (
          <UnderlineBtn btnLabel="Cancelar pedido" onPress={() => state.cancelling.current?.open()} />
        )}
      </View>
      <CancelOrderSheet reference={state.cancelling} onConfirm={state.cancel} />
      {isManipulate && (
        <CompoundCart
          reference={state.paying}
          store={store}
          total={totals.total}
          delivery_fee={totals.delivery_tx}
          onRequestClose={state.onPaymentChosen}
        />
      )}
    </View>
  );
}
