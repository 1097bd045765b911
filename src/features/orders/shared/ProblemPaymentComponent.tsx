/*
 * Shows the total of an order or club plan whose payment failed, with one button for each way to
 * go on. Apart from the payroll dialog, which it opens and closes itself, it decides nothing:
 * buttons call the caller's callbacks, and the caller answers by setting `openCancelConfirm`,
 * `openPixConfirm` or `openCards`. A chosen card leaves through `switchCard`. While `loading` is
 * set, a waiting screen replaces the page and its dialogs, but not the card list.
 */
import { type RefObject, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { images } from '../../../components/images';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { Order } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount } from '../../../utils/amounts';
import { amountToPay } from '../../../utils/formatMoney';
import { totalOf } from '../details/detailRules';
import { isDeliveryFee } from '../payments/paymentRules';
import { CardList } from './CardList';
import { PaymentFailedHeader } from './PaymentFailedHeader';
import { PaymentWarningModal } from './PaymentWarningModal';
import { UsedCard } from './UsedCard';

type Props = {
  /** `totalValue` is the price of a club plan, which has no `vl_total`. */
  order: Partial<Order> & { totalValue?: Numeric };
  /**
   * Shows only a loading indicator, without open dialogs: they return afterwards if their `open…` is still set. Only the
   * card list stays, since a card may be half typed there.
   */
  loading?: boolean;
  loadingMessage?: string;
  /** The card of the failed payment; `number` is masked. */
  usedCard: { id?: SavedCard['id'] | null; number?: string | null };
  /** Offers Pix, payroll and cancelling. */
  usePix?: boolean;
  /**
   * Only tested for being set, never displayed. Together with `usedCard.number` it decides whether
   * the used card is shown below the total.
   */
  orderInfo?: unknown;
  /**
   * The sheet belongs to the caller. The information button opens it through this ref, and does
   * nothing while the ref is missing or empty.
   */
  orderInfoRef?: RefObject<SheetHandle | null>;
  /**
   * The three `open…` flags belong to the caller, who must clear them in the matching callbacks,
   * since the dialogs don't close themselves.
   */
  openCancelConfirm?: boolean;
  openPixConfirm?: boolean;
  openCards?: boolean;
  onPressCreditCard: () => void;
  onPressPix?: () => void;
  onPressTryAgain: () => void;
  /**
   * Runs when the cancel button on the page is pressed, before any confirmation. The caller is
   * expected to set `openCancelConfirm` in answer.
   */
  onPressCancel?: () => void;
  /**
   * Despite its name, runs when the user backs out of the cancel dialog. The order is to be
   * cancelled in `onConfirmCancelOrder` only.
   */
  onCancelOrder?: () => void;
  onConfirmCancelOrder?: () => void;
  /**
   * Likewise runs when the user backs out of the Pix dialog; `onConfirmPix` is the consent.
   */
  onCancelPix?: () => void;
  onConfirmPix?: () => void;
  /**
   * Runs only after the user has confirmed in the payroll dialog, so the caller needs no question
   * of its own.
   */
  onChangeToPayrollDeduction?: () => void;
  /** Called when the card list closes, with the chosen card or `undefined`. */
  switchCard: (card?: SavedCard) => void;
};

/** Shows a failed payment and all ways to try again. */
export function ProblemPaymentComponent({ usePix = true, order, usedCard, ...props }: Props) {
  const { height } = useWindowDimensions();
  // A setting of the user, not of the order. The payroll button also needs `usePix` and an order
  // that isn't a delivery fee.
  const hasPayroll = useAppSelector(state => isOn(state.user.st_payroll_deduction));
  // Held here rather than in `page`, so it outlives a `loading` phase: a dialog that was open
  // comes back afterwards.
  const [asksForPayroll, setAsksForPayroll] = useState(false);

  // A missing, null, empty or numeric zero `vl_total` selects `totalValue`. A string such as
  // '0.00' is truthy and still goes to `totalOf`.
  const total = order.vl_total ? totalOf(order) : readAmount(order.totalValue);
  // Without `qtd_installment` this is NaN, and `NaN > 1` is false, so no suffix appears. For
  // example, '3' adds " em 3x", while '1' adds nothing.
  const installments = Number(order.qtd_installment);
  const page = (
    <>
      <View p="20px" gap={10}>
        <PaymentFailedHeader
          title="Seu pagamento não foi processado corretamente"
          description="Por favor, escolha novamente sua forma de pagamento para que possamos seguir com o pedido"
        />
        <View>
          <Text>
            <Text bold>Valor total: </Text>
            {amountToPay(total)}
            {installments > 1 && <Text mediumTiny>{` em ${installments}x`}</Text>}
          </Text>
          {!!props.orderInfo && !!usedCard.number && (
            <UsedCard label="Forma de pagamento: " number={usedCard.number} />
          )}
        </View>
        <View pt="10px">
          <IconButton
            border
            icon="credit-card"
            label="Trocar cartão de crédito"
            color={appTheme.primary}
            onPress={props.onPressCreditCard}
          />
          {usePix && (
            <IconButton
              border
              image={images.pix_big}
              label="Pagar com PIX à vista"
              color={appTheme.third}
              onPress={props.onPressPix}
            />
          )}
          {!!usedCard.number && (
            <IconButton
              border
              icon="credit-card"
              label="Tentar novamente"
              color={appTheme.primary}
              onPress={props.onPressTryAgain}
            />
          )}
          {usePix && hasPayroll && !isDeliveryFee(order) && (
            <IconButton
              border
              icon="book-open-variant"
              label="Trocar para Desconto em Folha"
              color={appTheme.purple}
              onPress={() => setAsksForPayroll(true)}
            />
          )}
          <IconButton
            border
            icon="information-outline"
            label="Informações do pedido"
            color={appTheme.grey60}
            onPress={() => props.orderInfoRef?.current?.open()}
          />
          {usePix && (
            <IconButton
              icon="close-circle-outline"
              label="Cancelar pedido"
              color={appTheme.red}
              onPress={props.onPressCancel}
            />
          )}
        </View>
      </View>
      <PaymentWarningModal
        open={Boolean(props.openCancelConfirm)}
        title="Tem certeza que deseja cancelar o pedido?"
        onConfirmText="Cancelar pedido"
        onConfirm={props.onConfirmCancelOrder}
        onCancel={props.onCancelOrder}
      />
      <PaymentWarningModal
        open={Boolean(props.openPixConfirm)}
        onConfirmText="Alterar para PIX"
        onConfirm={props.onConfirmPix}
        onCancel={props.onCancelPix}
      />
      <PaymentWarningModal
        open={asksForPayroll}
        onConfirmText="Alterar para Desconto em Folha"
        onConfirm={() => {
          // The callback isn't awaited: the dialog closes right after the change was started, and
          // the caller shows progress through `loading`.
          props.onChangeToPayrollDeduction?.();
          setAsksForPayroll(false);
        }}
        onCancel={() => setAsksForPayroll(false)}
      />
    </>
  );
  // `CardList` keeps the same place in the tree whether `loading` is set or not. Moving it into
  // `page` would unmount it at each switch and lose what was typed.
  return (
    <>
      {props.loading ? (
        <View flex={1} pt={height / 6}>
          <LoadingScreen message={props.loadingMessage} />
        </View>
      ) : (
        page
      )}
      <CardList open={Boolean(props.openCards)} back={props.switchCard} />
    </>
  );
}
