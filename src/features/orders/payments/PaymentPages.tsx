import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, type RefObject, useCallback, useRef } from 'react';
import { RefreshControl, useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { ScrollView, View } from '../../../components/uiKit';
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

/**
 * The page of an order whose payment is pending or has failed. A refresh only covers it: if that fails, the payment's code
 * is still there.
 */
export function PaymentPages({ order, heading, refreshing, onRefresh, change, children }: Props) {
  const { height } = useWindowDimensions();
  const info = useRef<SheetHandle>(null);
  useFocusEffect(useCallback(() => () => info.current?.close(), []));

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
      {refreshing && <LoadingComponent />}
      <View flexGrow={1} display={refreshing ? 'none' : 'flex'}>
        {hasStatus(order, OrderStatus.awaitsPayment) ? (
          <PayOrder {...page} onRefresh={onRefresh} />
        ) : (
          <ProblemPaymentOrder {...page} />
        )}
      </View>
      <BottomSheet ref={info} height={height / 1.1} duration={400} label="Informações do pedido">
        <ScrollView flex={1}>{children}</ScrollView>
      </BottomSheet>
    </ScrollView>
  );
}
