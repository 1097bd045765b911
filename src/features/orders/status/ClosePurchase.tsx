/*
 * Asks whether the order has arrived and runs the caller's `onPressConfirm` on a yes. While that
 * is under way, the button shows its loading state, the optional `waiting` text appears, and the
 * way to say no is gone.
 */
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useOneAtATime } from '../../../utils/useOneAtATime';

type Props = {
  /**
   * 'P' asks about a pickup ("a retirada"); any other value, or none, asks about a receipt.
   */
  tpReq?: string;
  /** The text to show if the confirmation takes long. */
  waiting?: string;
  /**
   * Should settle only when the confirmation has ended, since its promise is what `send` is given
   * to track.
   */
  onPressConfirm: () => Promise<unknown>;
  onPressCancel: () => void;
};

/** Asks the user to confirm that they have received the order. */
export function ClosePurchase({ tpReq, waiting, onPressConfirm, onPressCancel }: Props) {
  const [isSending, send] = useOneAtATime();
  return (
    <View p={20} gap={10}>
      <Text
        big
        center
        color={appTheme.third}
        fontFamily={appTheme.MontserratExtraBold}
        accessibilityRole="header"
      >
        {`Você confirma ${tpReq === 'P' ? 'a retirada' : 'o recebimento'} deste pedido?`}
      </Text>
      <BtnGradientDefault
        btnLabel="sim"
        onPress={() => send(onPressConfirm)}
        isLoading={isSending}
        btnRadius={{ borderRadius: 10, minHeight: 44 }}
      />
      {isSending && !!waiting && <Text center>{waiting}</Text>}
      {!isSending && (
        <TouchableOpacity onPress={onPressCancel} p={10}>
          <Text bold center color={appTheme.gray44}>
            Não
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
