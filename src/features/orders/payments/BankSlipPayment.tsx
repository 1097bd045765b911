/*
 * Shows the amount, the due date and the code of a bank slip, with a note on the processing time
 * and ways to get help below. All payment data comes from info, and the component neither loads
 * anything nor keeps state. CodeBox cuts the code to one line on the screen, but a press copies
 * the whole ds_gateway_charge_id. Without a due date the line ends after 'Vencimento em', as the
 * fallback keeps the word undefined out of the text.
 */
import { IconButton } from '../../../components/buttons/IconButton';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';
import { copyToClipboard } from '../../../platform/copyToClipboard';
import { openSupportChat } from '../../../services/supportChat';
import type { OrderPaymentInfo } from '../../../types/orders';
import { amountToPay } from '../../../utils/formatMoney';
import { AttentionMessage } from '../shared/AttentionMessage';
import { CodeBox } from './CodeBox';
import { HowToPay } from './HowToPay';
import { OrderInfoButton } from './OrderButtons';
import type { PaymentPageProps } from './PaymentPages';

/**
 * info is required here, so the caller must have the payment's data before it renders this page.
 * orderInfoRef is not used by the page itself, just handed on to OrderInfoButton.
 */
type Props = Pick<PaymentPageProps, 'orderInfoRef'> & { info: OrderPaymentInfo };

/** Shown while an order awaits the payment of its bank slip. */
export const BankSlipPayment = ({ info, orderInfoRef }: Props) => (
  <View flex={1} p="20px" justifyContent="space-evenly">
    <View alignItems="center" gap={10}>
      <Image source={images.bank_slip} size={70} resizeMode="contain" />
      <Text bold>{amountToPay(info.nm_amount)}</Text>
      <Text bold center color={appTheme.nightRider}>{`Vencimento em ${info.due_date_formated ?? ''}`}</Text>
      <Text center>O código de barras para o pagamento é:</Text>
      <CodeBox code={info.ds_gateway_charge_id} onPress={() => copyToClipboard(info.ds_gateway_charge_id)} />
    </View>
    <View>
      <AttentionMessage
        text={
          'ATENÇÃO: O processamento do \npagamento do boleto pode levar até 3 dias úteis! Caso você já tenha pago, por favor, aguarde.'
        }
      />
      <HowToPay
        newsId={3}
        border
        icon="barcode-scan"
        label="Como pagar este boleto?"
        color={appTheme.grey60}
      />
      <OrderInfoButton orderInfoRef={orderInfoRef} />
      <IconButton
        icon="help-circle-outline"
        label="Preciso de ajuda"
        color={appTheme.grey60}
        onPress={openSupportChat}
      />
    </View>
  </View>
);
