/*
 * Shows the Pix code of an order or delivery fee, or offers a new code if there is none that can
 * be paid. Everything shown comes from `info`; requests for a new code or a cancellation go
 * through `change.send`. Switching to a card or to payroll deduction first asks for confirmation
 * and is then left to the caller's callbacks. While a change runs, `PayOrder` shows a loading
 * screen in place of this page, so its local state is lost then.
 */
import { useRef, useState } from 'react';
import { IconButton } from '../../../components/buttons/IconButton';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { copyToClipboard } from '../../../platform/copyToClipboard';
import { openSupportChat } from '../../../services/supportChat';
import { useAppSelector } from '../../../store';
import type { OrderPaymentInfo } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { amountToPay } from '../../../utils/formatMoney';
import { PixCodeModal } from '../../payment/shared/PixCodeModal';
import { AttentionMessage } from '../shared/AttentionMessage';
import { PaymentWarningModal } from '../shared/PaymentWarningModal';
import { CodeBox } from './CodeBox';
import { HowToPay } from './HowToPay';
import { CancelOrderButton, OrderInfoButton } from './OrderButtons';
import type { PaymentPageProps } from './PaymentPages';
import { pixPaymentRequests } from './paymentRequests';
import { isDeliveryFee, isExpired } from './paymentRules';

/**
 * `order` is left out because the page works from `info`. The change to payroll deduction needs
 * the whole order, which the caller adds in its callback.
 */
type Props = Omit<PaymentPageProps, 'order'> & {
  info: OrderPaymentInfo;
  onChangeToCard: () => void;
  onChangeToPayrollDeduction: () => void;
};

/** Shown while an order, or its delivery fee, awaits a payment by Pix. */
export function PixPayment({ info, change, orderInfoRef, ...props }: Props) {
  // Decides on the payroll button together with `isDeliveryFee`: a user with payroll deduction
  // still doesn't get the button for a delivery fee.
  const hasPayroll = useAppSelector(state => isOn(state.user.st_payroll_deduction));
  const qrCode = useRef<SheetHandle>(null);
  // The question that is open, or `undefined` for none. One value for both keeps the two warnings
  // from being open together.
  const [asksFor, setAsksFor] = useState<'card' | 'payroll'>();
  // Lateness and a missing code are kept apart for the line with the date. An expired code shows
  // "Vencido em" and the button for a new one; a payment that isn't late but has no code shows
  // that button without a date; a valid code shows "Válido até" and can be copied.
  const isLate = isExpired(info);
  /** If a change to Pix was refused at its second step, there is no code yet. */
  const needsCode = isLate || !info.ds_gateway_charge_id;
  // Handed out only where `needsCode` is false, so there is a code to copy whenever it runs.
  const copy = () => copyToClipboard(info.ds_gateway_charge_id);
  const close = () => setAsksFor(undefined);

  return (
    <View flex={1} p="20px">
      <View alignItems="center" gap={10}>
        <Image source={images.pix_big} size={50} resizeMode="contain" />
        <Text bold>{amountToPay(info.nm_amount)}</Text>
        {(isLate || !needsCode) && (
          <Text center color={isLate ? appTheme.redOrange : appTheme.nightRider}>
            {`${isLate ? 'Vencido em' : 'Válido até'} ${info.due_date_formated ?? ''}`}
          </Text>
        )}
        {!needsCode && (
          <>
            <Text center>Copie o código abaixo para pagar via Pix:</Text>
            <CodeBox code={info.ds_gateway_charge_id} onPress={copy} />
          </>
        )}
        <CodeButton
          label={needsCode ? 'Gerar Novo Código Pix' : 'Copiar código'}
          border={needsCode}
          onPress={
            needsCode
              ? () => change.send(() => pixPaymentRequests.reinviteCode(info), 'Gerando novo código pix...')
              : copy
          }
        />
      </View>
      <AttentionMessage
        text={
          'ATENÇÃO: O processamento do pagamento \nvia Pix pode levar alguns minutos! Caso você já tenha pago, por favor, aguarde.'
        }
      />
      {!needsCode && (
        <IconButton
          border
          icon="qrcode"
          label="Visualizar código/QR Code"
          color={appTheme.grey60}
          onPress={() => qrCode.current?.open()}
        />
      )}
      <HowToPay newsId={2} border image={images.pix} label="Como pagar com o Pix?" color={appTheme.third} />
      <IconButton
        border
        icon="credit-card"
        label="Trocar para cartão"
        color={appTheme.primary}
        onPress={() => setAsksFor('card')}
      />
      {hasPayroll && !isDeliveryFee(info) && (
        <IconButton
          border
          icon="book-open-variant"
          label="Trocar para Desconto em Folha"
          color={appTheme.purple}
          onPress={() => setAsksFor('payroll')}
        />
      )}
      <IconButton
        border
        icon="help-circle-outline"
        label="Preciso de ajuda"
        color={appTheme.grey60}
        onPress={openSupportChat}
      />
      <OrderInfoButton orderInfoRef={orderInfoRef} />
      <CancelOrderButton info={info} change={change} />

      <PixCodeModal reference={qrCode} code={info.ds_gateway_charge_id} pictureUrl={info.ds_url_qrcode} />
      <PaymentWarningModal
        open={asksFor === 'payroll'}
        onConfirmText="Alterar para Desconto em Folha"
        onConfirm={props.onChangeToPayrollDeduction}
        onCancel={close}
      />
      <PaymentWarningModal
        open={asksFor === 'card'}
        onConfirmText="Alterar para Cartão"
        onConfirm={() => {
          // The card list opens over this page, which stays mounted, so the warning must be closed
          // by hand. The payroll warning needs no such call: sending that change replaces the page
          // and drops its state.
          close();
          props.onChangeToCard();
        }}
        onCancel={close}
      />
    </View>
  );
}

/**
 * The border sets the button that requests a new code apart from the one that copies, since both
 * stand in the same place.
 */
const CodeButton = ({ label, border, onPress }: { label: string; border: boolean; onPress: () => void }) => (
  <TouchableOpacity
    minHeight={44}
    px="16px"
    justifyContent="center"
    border={border ? `1px solid ${appTheme.pacificBlue}` : undefined}
    borderRadius={10}
    onPress={onPress}
  >
    <Text bold center color={appTheme.pacificBlue}>
      {label}
    </Text>
  </TouchableOpacity>
);
