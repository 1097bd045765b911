/*
 * Presents a Pix code in a bottom sheet, as a picture and as text that can be selected. The
 * picture and the button below the text share one copy action, and a successful copy shows a
 * confirmation for a short time. The parent opens the sheet through `reference`; its own "Ok"
 * closes it.
 */
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions } from 'react-native';
import { GradientBtn } from '../../../components/buttons/GradientBtn';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { useOwnHandle } from '../../../components/dialogs/useOwnHandle';
import { appTheme } from '../../../components/theme';
import { Image, ScrollView, Text, TouchableOpacity } from '../../../components/uiKit';
import type { OrderPaymentInfo } from '../../../types/orders';
import { COPIED, copyCode } from './copyCode';

const COPIED_MS = 3000;
const TITLE = 'Utilize o QR Code ou Código abaixo para o pagamento:';

type Props = { reference: Ref<SheetHandle>; info: OrderPaymentInfo };

/** The Pix code as a picture for another phone, and in full. */
export function QrCodeSheet({ reference, info }: Props) {
  const { height } = useWindowDimensions();
  // `reference` may be a callback or null, so it can't be read here. The sheet is attached through
  // `attachSheet`, and `sheet` is the handle that this component uses itself.
  const [sheet, attachSheet] = useOwnHandle(reference);
  const [isCopied, setCopied] = useState(false);
  // A second copy while the message is shown doesn't prolong it, because `isCopied` stays true:
  // after copies at 0 and 2000 ms it still goes at 3000 ms. The cleanup stops the timer if the
  // sheet is unmounted earlier.
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);
  const copy = async () => {
    // The message depends on the result, so a copy that didn't succeed isn't confirmed.
    if (await copyCode(info.ds_gateway_charge_id)) setCopied(true);
  };

  return (
    <BottomSheet ref={attachSheet} height={height / 1.3} label="Código Pix">
      <ScrollView contentContainerStyle={styles.content}>
        <Text bold center color={appTheme.blue} accessibilityRole="header">
          {TITLE}
        </Text>
        <TouchableOpacity accessibilityLabel="Código QR" onPress={copy}>
          <Image source={{ uri: info.ds_url_qrcode }} size={200} resizeMode="contain" />
        </TouchableOpacity>
        <TextInput
          accessibilityLabel="Código Pix"
          multiline
          value={info.ds_gateway_charge_id}
          // Not `editable={false}`, which would keep the code from being selected.
          onChangeText={() => undefined}
          style={styles.code}
        />
        <UnderlineBtn btnLabel="Copiar código" onPress={copy} />
        {isCopied && (
          <Text bold color={appTheme.greenVitacoop}>
            {COPIED}
          </Text>
        )}
        <GradientBtn btnLabel="Ok" onPress={() => sheet.current?.close()} />
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 20, paddingBottom: 40 },
  code: {
    width: '100%',
    minHeight: 120,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: 18,
    textAlign: 'center',
  },
});
