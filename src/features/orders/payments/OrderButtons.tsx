/*
 * Two buttons that the payment pages share: one opens the sheet with the order's details, the
 * other cancels the order. Cancelling takes two stages. The press opens a sheet, and its confirmed
 * reasons and note then go through `change.send`, which gets a function and so decides itself when
 * the request starts.
 */
import { useRef } from 'react';
import { IconButton } from '../../../components/buttons/IconButton';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { appTheme } from '../../../components/theme';
import type { OrderPaymentInfo } from '../../../types/orders';
import { CancelOrderSheet } from '../shared/CancelOrderSheet';
import type { PaymentPageProps } from './PaymentPages';
import { cancelWithReasons } from './paymentRequests';

/**
 * The sheet belongs to the page that passes its ref. While the ref is still null, a press does
 * nothing.
 */
export const OrderInfoButton = ({ orderInfoRef }: Pick<PaymentPageProps, 'orderInfoRef'>) => (
  <IconButton
    border
    icon="information-outline"
    label="Informações do pedido"
    color={appTheme.grey60}
    onPress={() => orderInfoRef.current?.open()}
  />
);

/** The button, with the sheet that asks for the reasons. */
export function CancelOrderButton({
  info,
  change,
}: Pick<PaymentPageProps, 'change'> & { info: OrderPaymentInfo }) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <IconButton
        icon="close-circle-outline"
        label="Cancelar pedido"
        color={appTheme.red}
        onPress={() => sheet.current?.open()}
      />
      <CancelOrderSheet
        reference={sheet}
        order={info}
        onConfirm={(ids, note) =>
          change.send(
            () => cancelWithReasons({ ids, note, purchaseId: info.request_id }),
            'Cancelando pedido...',
          )
        }
      />
    </>
  );
}
