import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useCallback, useRef } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { StackPage } from '../../../components/pages/StackPage';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { AwaitingConfirm, PayOrder, ProblemPaymentOrder } from '../payments/places';
import { ProgressBar } from '../stepBar/ProgressBar';
import { AnimationOrder } from './AnimationOrder';
import { namesStatus, waitingOf } from './statusRules';

type Props = {
  order: Order;
  refreshing: boolean;
  onRefresh: () => void;
  /** The details and what can be done. */
  children: ReactNode;
};

/** The page of an order's status. */
export function RenderStackScreen({ order, refreshing, onRefresh, children }: Props) {
  const waiting = waitingOf(order);
  const refreshControl = <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />;
  const heading = <Heading key={order.request_hash} order={order} />;

  if (waiting || order.status_id === '26') {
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
  if (order.status_id === '13' || order.status_id === '16') {
    if (order.status_id === '13' && refreshing) return <LoadingComponent />;
    return (
      <PaymentPage order={order} heading={heading} refreshControl={refreshControl}>
        {children}
      </PaymentPage>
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

type PaymentProps = {
  order: Order;
  heading: ReactNode;
  refreshControl: ReactElement<RefreshControlProps>;
  children: ReactNode;
};

/** Paying fills the page; what else there is to know comes up in a sheet. */
function PaymentPage({ order, heading, refreshControl, children }: PaymentProps) {
  const info = useRef<SheetHandle>(null);
  useFocusEffect(useCallback(() => () => info.current?.close(), []));
  const Page = order.status_id === '13' ? PayOrder : ProblemPaymentOrder;
  return (
    <ScrollView flex={1} bg="white" refreshControl={refreshControl} contentContainerStyle={{ flexGrow: 1 }}>
      {heading}
      <Page order={order} openOrderInfo={() => info.current?.open()} />
      <InfoSheet reference={info}>{children}</InfoSheet>
    </ScrollView>
  );
}

const InfoSheet = ({ reference, children }: { reference: React.Ref<SheetHandle>; children: ReactNode }) => (
  <BottomSheet ref={reference} duration={400} label="Informações do pedido">
    <ScrollView flex={1}>{children}</ScrollView>
  </BottomSheet>
);
