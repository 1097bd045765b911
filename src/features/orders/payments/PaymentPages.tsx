import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, type RefObject, useCallback, useRef, useState } from 'react';
import { RefreshControl, useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { ScrollView } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';
import { PayOrder } from './PayOrder';
import { ProblemPaymentOrder } from './ProblemPaymentOrder';
import { type PaymentChange, usePaymentChange } from './usePaymentChange';

export type PaymentPageProps = {
  order: Order;
  /** The sheet that shows what else is known of the order. */
  orderInfoRef: RefObject<SheetHandle | null>;
  change: PaymentChange;
};

type Props = {
  order: Order;
  heading: ReactNode;
  refreshing: boolean;
  onRefresh: () => Promise<unknown>;
  /** What else is known of the order. */
  children: ReactNode;
};

/**
 * Where an order waits for money: status 13 for a payment, 16 for another try. Each reload builds the page anew, and
 * none is shown of an order whose reload failed, since that one may have been paid by now.
 */
export function PaymentPages({ order, heading, refreshing, onRefresh, children }: Props) {
  const { height } = useWindowDimensions();
  const info = useRef<SheetHandle>(null);
  const numberOfRefreshes = useRef(0);
  const latest = useRef(order);
  latest.current = order;
  const [outdated, setOutdated] = useState<Order>();
  const reload = () => {
    setOutdated(latest.current);
    return onRefresh();
  };
  const change = usePaymentChange(order.id, reload);
  useFocusEffect(useCallback(() => () => info.current?.close(), []));

  if (refreshing) return <LoadingComponent />;
  if (order === outdated) return <LoadFailed onRetry={reload} />;
  const page = { order, orderInfoRef: info, change };
  return (
    <ScrollView
      flex={1}
      bg="white"
      bounces={false}
      contentContainerStyle={{ flexGrow: 1 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reload()} />}
    >
      {heading}
      {order.status_id === '13' ? (
        <PayOrder {...page} onRefresh={reload} numberOfRefreshes={numberOfRefreshes} />
      ) : (
        <ProblemPaymentOrder {...page} />
      )}
      <BottomSheet ref={info} height={height / 1.1} duration={400} label="Informações do pedido">
        <ScrollView flex={1}>{children}</ScrollView>
      </BottomSheet>
    </ScrollView>
  );
}
