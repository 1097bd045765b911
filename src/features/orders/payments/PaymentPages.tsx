import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, type RefObject, useCallback, useRef } from 'react';
import { RefreshControl, useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { ScrollView } from '../../../components/uiKit';
import { type Order, OrderStatus } from '../../../types/orders';
import { hasStatus } from '../status/statusRules';

import { PayOrder } from './PayOrder';
import { ProblemPaymentOrder } from './ProblemPaymentOrder';

export type PaymentChange = {
  /** The text to show while the order is being changed, which may be empty; `undefined` if no change is running. */
  waiting: string | undefined;
  /** Sends a request, after which the order is loaded again. */
  send: (request: () => Promise<unknown>, message?: string) => void;
};

export type PaymentPageProps = {
  order: Order;
  /** The sheet with the order's details. */
  orderInfoRef: RefObject<SheetHandle | null>;
  change: PaymentChange;
};

type Props = {
  order: Order;
  heading: ReactNode;
  refreshing: boolean;
  onRefresh: () => Promise<unknown>;
  change: PaymentChange;
  /** The order's details and actions. */
  children: ReactNode;
};

/** The page of an order whose payment is pending or has failed. A refresh resets everything inside the page. */
export function PaymentPages({ order, heading, refreshing, onRefresh, change, children }: Props) {
  const { height } = useWindowDimensions();
  const info = useRef<SheetHandle>(null);
  const numberOfRefreshes = useRef(0);
  useFocusEffect(useCallback(() => () => info.current?.close(), []));

  if (refreshing) return <LoadingComponent />;
  const page = { order, orderInfoRef: info, change };
  return (
    <ScrollView
      flex={1}
      bg="white"
      bounces={false}
      contentContainerStyle={{ flexGrow: 1 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void onRefresh()} />}
    >
      {heading}
      {hasStatus(order, OrderStatus.awaitsPayment) ? (
        <PayOrder {...page} onRefresh={onRefresh} numberOfRefreshes={numberOfRefreshes} />
      ) : (
        <ProblemPaymentOrder {...page} />
      )}
      <BottomSheet ref={info} height={height / 1.1} duration={400} label="Informações do pedido">
        <ScrollView flex={1}>{children}</ScrollView>
      </BottomSheet>
    </ScrollView>
  );
}
