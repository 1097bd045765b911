import { useState } from 'react';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = { tpReq?: string; onPressConfirm: () => Promise<unknown>; onPressCancel: () => void };

/** Asks whether the user really has the order. */
export function ClosePurchase({ tpReq, onPressConfirm, onPressCancel }: Props) {
  const [isSending, setSending] = useState(false);
  const confirm = async () => {
    if (isSending) return;
    setSending(true);
    await onPressConfirm();
    setSending(false);
  };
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
        onPress={confirm}
        isLoading={isSending}
        btnRadius={{ borderRadius: 10, minHeight: 44 }}
      />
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
