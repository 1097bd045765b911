/*
 * Shows one order: its pages by status, the sheets for confirming receipt and cancelling, and a
 * success message after a purchase. `OrderPages` takes the order and the actions from
 * `useOrderActions` and hands them down, so the components below it change the order through these
 * callbacks. `OrderStatus` keeps the messages next to the pages rather than inside them.
 */
import { BottomSheet } from '../../components/dialogs/BottomSheet';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import type { PurchaseParams, ScreenProps } from '../../types/navigation';
import { DetailsScreen } from './details/DetailsScreen';
import { OrderPrescriptions } from './details/OrderPrescriptions';
import { PurchaseSuccess } from './PurchaseSuccess';
import { CancelOrderSheet } from './shared/CancelOrderSheet';
import { ClosePurchase } from './status/ClosePurchase';
import { DefaultScreen } from './status/DefaultScreen';
import { RenderStackScreen } from './status/RenderStackScreen';
import { ScheduledPurchaseModal } from './status/ScheduledPurchaseModal';
import { awaitsPayment } from './status/statusRules';
import { useOrderActions } from './useOrderActions';

/** Shows an order and its status. The key resets the screen for another order. */
export const UserDrugstorsStatus = ({ route }: ScreenProps<'UserDrugstorsStatus'>) => (
  <OrderStatus key={route.params.purchaseId} {...route.params} />
);

/**
 * The success message and the modal are siblings of `OrderPages`, which swaps its whole content
 * for a loading screen at times. Inside it, they would be unmounted then, and the message's timers
 * would start again. The `!!` turns a total of 0 into false, as React Native can't render a bare
 * number outside a text.
 */
function OrderStatus(params: PurchaseParams) {
  const { total, economy } = params;
  return (
    <>
      <OrderPages {...params} />
      <ScheduledPurchaseModal />
      {!!total && <PurchaseSuccess total={total} economy={economy} />}
    </>
  );
}

function OrderPages(params: PurchaseParams) {
  // What isn't named here stays in `actions`, so the handlers below come from the same hook call
  // as the order.
  const { order, isLoading, isRefreshing, busy, change, load, closing, cancelling, ...actions } =
    useOrderActions(params);
  // Payment pages stay rendered during a change, so that the user's choices there survive a refusal.
  const isCovered = busy !== undefined && !(order && awaitsPayment(order));
  // This has to come before the check for a missing order; otherwise the failure page would appear
  // during the first load. While loading without a change, `busy` is undefined and the screen has
  // no message.
  if (isCovered || isLoading) return <LoadingScreen message={busy} />;
  if (!order) return <LoadFailed onRetry={load} />;
  return (
    <>
      <RenderStackScreen
        order={order}
        refreshing={isRefreshing}
        onRefresh={load}
        change={{ waiting: busy, send: change }}
      >
        <DefaultScreen
          order={order}
          share={() => actions.shareOrder(order)}
          onPressFooter={actions.onPressFooter}
          openBottomSheetCancel={() => cancelling.current?.open()}
        >
          <DetailsScreen order={order} />
          <OrderPrescriptions
            order={order}
            cancelOrder={actions.cancelOrder}
            load={load}
            onOpen={actions.setAttaching}
          />
        </DefaultScreen>
      </RenderStackScreen>
      <BottomSheet ref={closing} height={250} label="Confirmar o recebimento">
        <ClosePurchase
          tpReq={order.tp_req}
          waiting={actions.waiting}
          onPressConfirm={actions.onPressConfirm}
          onPressCancel={() => closing.current?.close()}
        />
      </BottomSheet>
      <CancelOrderSheet reference={cancelling} order={order} onConfirm={actions.cancelOrder} />
    </>
  );
}
