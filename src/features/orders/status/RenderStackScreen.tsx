/*
 * Chooses the layout for an order's status and puts the same heading and children into each. The
 * rules in statusRules decide: a status in which the user waits, or a ready quote, gets a
 * StackPage, a pending or failed payment gets PaymentPages, and the remaining statuses get a plain
 * scroll view. The heading shows the number and, once there are statuses, the step bar.
 */
import type { ReactNode } from 'react';
import { RefreshControl } from 'react-native';
import { StackPage } from '../../../components/pages/StackPage';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { type Order, OrderStatus } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { AwaitingConfirm } from '../compounded/AwaitingConfirm';
import { type PaymentChange, PaymentPages } from '../payments/PaymentPages';
import { ProgressBar } from '../stepBar/ProgressBar';
import { AnimationOrder } from './AnimationOrder';
import { awaitsPayment, hasStatus, namesStatus, waitingOf } from './statusRules';

type Props = {
  order: Order;
  refreshing: boolean;
  onRefresh: () => Promise<unknown>;
  change: PaymentChange;
  /** The order's details and actions. */
  children: ReactNode;
};

/** The page of an order's status. */
export function RenderStackScreen({ order, refreshing, onRefresh, change, children }: Props) {
  const waiting = waitingOf(order);
  const refreshControl = <RefreshControl refreshing={refreshing} onRefresh={() => void onRefresh()} />;
  // The key mounts a new heading when the hash changes. The step bar keeps its last step in state,
  // which would otherwise carry over to another order.
  const heading = <Heading key={order.request_hash} order={order} />;

  // An animation is found for the number 0 and the statuses 1, 24, 25 and 28. Without one, only a
  // ready quote gets in here, so the choice below needs no second check.
  if (waiting || hasStatus(order, OrderStatus.quoteReady)) {
    const content = waiting ? <AnimationOrder {...waiting} /> : <AwaitingConfirm order={order} />;
    return (
      <StackPage
        refreshControl={refreshControl}
        firstPage={() => (
          <>
            {heading}
            {content}
          </>
        )}
      >
        {children}
      </StackPage>
    );
  }
  if (awaitsPayment(order)) {
    return (
      <PaymentPages
        order={order}
        heading={heading}
        refreshing={refreshing}
        onRefresh={onRefresh}
        change={change}
      >
        {children}
      </PaymentPages>
    );
  }
  return (
    <ScrollView flex={1} bg="white" refreshControl={refreshControl}>
      {heading}
      {children}
    </ScrollView>
  );
}

function Heading({ order }: { order: Order }) {
  // The length is turned into a boolean below because an empty list would otherwise render the
  // number 0 outside a Text.
  const { id, statuses, status_id, status_name, status_color, st_locker } = order;
  return (
    <View py="10px">
      <Text middle bold center accessibilityRole="header" accessibilityLabel={`O número do pedido é #${id}`}>
        {`#${id}`}
      </Text>
      {!!statuses?.length && (
        <ProgressBar
          statuses={statuses}
          activeStatus={Number.parseInt(String(status_id), 10)}
          statusName={status_name || 'Registrando pedido'}
          statusColor={status_color}
          locker={isOn(st_locker)}
          showName={namesStatus(order)}
        />
      )}
    </View>
  );
}
