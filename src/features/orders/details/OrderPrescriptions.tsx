/*
 * Shows an order's prescriptions in a `PrescriptionCard` and joins the card's actions to the
 * order: cancelling, resuming and the way to the negotiation. The card hands over its function for
 * opening and closing through `takePrescriptions`; the effect, the cancelling and the negotiation
 * use it from then on.
 */
import { useEffect, useState } from 'react';
import { View } from '../../../components/uiKit';
import { type CancelReason, type Order, OrderStatus } from '../../../types/orders';
import { useNavigation } from '../../../utils/useNavigation';
import { PrescriptionCard } from '../../prescriptions/shared/PrescriptionCard';
import { negotiationOf } from '../negotiation';
import { openOrderRoute } from '../openOrderRoute';
import { resumeOrder } from '../orderRequests';
import { hasStatus } from '../status/statusRules';
import { canNegotiate, hasPrescriptionProblem, showsPrescriptions } from './detailRules';

type Props = {
  order: Order;
  cancelOrder: (reasons: CancelReason[], note: string) => unknown;
  /** Reads the order again. */
  load: () => Promise<Order | undefined>;
  onOpen: (isOpen: boolean) => void;
};

/** The prescriptions of an order. Refused prescriptions open by themselves each time the order is loaded. */
export function OrderPrescriptions({ order, cancelOrder, load, onOpen }: Props) {
  const navigation = useNavigation();
  // The function sits in an object because React would call a bare function given to `setPage` as
  // an updater. It is state and not a ref so that the effect runs once the card has handed it
  // over. Handing over the same function again keeps the known object, which avoids a needless
  // render.
  const [page, setPage] = useState<{ open: (isOpen: boolean) => void }>();
  const hasProblem = hasPrescriptionProblem(order);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new order is one that was read again
  useEffect(() => {
    if (hasProblem) page?.open(true);
  }, [order, page, hasProblem]);
  // Stays below the hooks, because React needs them called in the same order in every render.
  if (!showsPrescriptions(order)) return null;

  const isCompounded = Number(order.request_type_id) === 7;
  const handleCancelOrder = (reasons: CancelReason[], note: string) => {
    cancelOrder(reasons, note);
    page?.open(false);
  };
  return (
    <View m={20}>
      <PrescriptionCard
        requestId={order.id}
        order={order}
        refreshing={load}
        onOpen={onOpen}
        isEditable={hasProblem || hasStatus(order, OrderStatus.placed, OrderStatus.changed)}
        subsidyValue={Number(order.vl_partner_refund) || null}
        isPrescriptionProblem={hasProblem}
        canNegociate={hasProblem && canNegotiate(order)}
        takePrescriptions={open => setPage(known => (known?.open === open ? known : { open }))}
        onGoToNegociation={() => {
          page?.open(false);
          openOrderRoute(navigation, 'Negotiation', {
            ...negotiationOf(order),
            onCancel: handleCancelOrder,
            isManipulate: isCompounded,
            isPrescriptionProblem: true,
          });
        }}
        goBackToInitialStatus={() => resumeOrder(order)}
        cancelOrder={handleCancelOrder}
      />
    </View>
  );
}
