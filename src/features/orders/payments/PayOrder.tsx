/*
 * Loads how a pending order is to be paid and shows the page for it. Until there is a result the
 * render ends early; then `paymentPageOf` picks the page, with Pix for whatever the other cases
 * leave. The pages share one `change`, through which their requests are sent.
 */
import { useState } from 'react';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { useAppDispatch } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { PaymentType, type SavedCard } from '../../../types/payment';
import { CardList } from '../shared/CardList';
import { BankSlipPayment } from './BankSlipPayment';
import type { PaymentPageProps } from './PaymentPages';
import { PixPayment } from './PixPayment';
import { ProblemDeliveryPayment } from './ProblemDeliveryPayment';
import { ProblemPaymentOrder } from './ProblemPaymentOrder';
import { otherPaymentRequests, problemPaymentRequests } from './paymentRequests';
import { isDeliveryFee, paymentPageOf } from './paymentRules';
import { usePaymentInfo } from './usePaymentInfo';

type Props = PaymentPageProps & { onRefresh: () => void };

/** Shows how a pending order can be paid: by Pix, by bank slip, or by another card for its delivery fee. */
export function PayOrder({ order, orderInfoRef, onRefresh, ...props }: Props) {
  const isChanging = props.change.waiting !== undefined;
  const { info, hasFailed, isLoading } = usePaymentInfo(order, isChanging, onRefresh);
  const dispatch = useAppDispatch();
  const [isChoosingCard, setChoosingCard] = useState(false);

  // Has to come before the check of `info`: a failed load without a value would otherwise stay on
  // the loading screen, with no way to retry.
  if (hasFailed) {
    return <LoadFailed title="Não foi possível acessar o seu pagamento." onRetry={onRefresh} />;
  }
  if (!info) return <LoadingScreen />;

  // The default applies only to `undefined`, so the message of a running change wins over a
  // reload. During a reload `waiting` is an empty string, which also means busy; compare it with
  // `undefined` and don't test its truth.
  const { send, waiting = isLoading ? '' : undefined } = props.change;
  const change = { send, waiting };
  const payFeeWithCard = (item: SavedCard) => {
    dispatch(PersistedCartActions.setDeliveryPayment({ tp_pgto: PaymentType.card, item }));
    change.send(
      () => otherPaymentRequests.creditCardPayment(info, item.id),
      'Trocando pagamento da taxa de entrega...',
    );
  };
  const page = paymentPageOf(info);
  const shared = { info, change, orderInfoRef };
  if (page === 'choose') return <ProblemPaymentOrder {...shared} order={order} />;
  if (page === 'deliveryFee') return <ProblemDeliveryPayment {...shared} payFeeWithCard={payFeeWithCard} />;
  if (page === 'slip') return <BankSlipPayment {...shared} />;
  // The card list stands outside the condition, so it stays mounted while the loading screen
  // replaces the Pix page. Inside it, a reload would discard a card that is half typed.
  return (
    <>
      {change.waiting !== undefined ? (
        <LoadingScreen message={change.waiting} />
      ) : (
        <PixPayment
          {...shared}
          onChangeToCard={() => setChoosingCard(true)}
          onChangeToPayrollDeduction={() =>
            change.send(() => problemPaymentRequests.payrollDeductionPayment(order))
          }
        />
      )}
      <CardList
        open={isChoosingCard}
        noPersist={isDeliveryFee(info)}
        back={card => {
          // Closes the list also when the user left it without a card.
          setChoosingCard(false);
          if (!card) return;
          if (isDeliveryFee(info)) payFeeWithCard(card);
          else change.send(() => problemPaymentRequests.creditCardPayment(order, card.id));
        }}
      />
    </>
  );
}
