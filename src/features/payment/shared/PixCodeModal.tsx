import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, useWindowDimensions } from 'react-native';
import { GradientBtn } from '../../../components/buttons/GradientBtn';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { useOwnHandle } from '../../../components/dialogs/useOwnHandle';
import { QrCode } from '../../../components/QrCode';
import { appTheme } from '../../../components/theme';
import { Image, ScrollView, Text, TouchableOpacity } from '../../../components/uiKit';
import { COPIED, copyToClipboard } from '../../../platform/copyToClipboard';
import type { Numeric } from '../../../types/values';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

const COPIED_MS = 3000;
const TITLE = 'Utilize o QR Code ou Código abaixo para o pagamento:';

type Props = {
  reference: Ref<SheetHandle>;
  /** The Pix code; undefined until it is loaded, or if that failed. */
  code?: string;
  /** URL of the code as a QR picture, if the service provides one. */
  pictureUrl?: string;
  /** The amount to pay. */
  value?: Numeric | null;
  loading?: boolean;
  /** Runs once the sheet is closed. The code may have been paid by then. */
  onClose?: () => void;
  /** Shown if the code could not be loaded. */
  children?: ReactNode;
};

/** Shows a Pix code as a QR picture, for another phone to scan, and as text to copy. */
export function PixCodeModal({
  reference,
  code,
  pictureUrl,
  value,
  loading = false,
  onClose,
  children,
}: Props) {
  const { height } = useWindowDimensions();
  const [sheet, attachSheet] = useOwnHandle(reference);
  const [isCopied, setCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);
  const copy = async () => {
    // The toast is at the top, so that it doesn't cover the same message in the sheet.
    if (await copyToClipboard(code, COPIED, 'top')) setCopied(true);
  };

  const draw = () => {
    if (loading) return <ActivityIndicator size="large" accessibilityLabel="Carregando" />;
    if (!code) return children;
    return (
      <>
        <TouchableOpacity accessibilityLabel="Código QR" onPress={copy}>
          {pictureUrl ? (
            <Image source={{ uri: pictureUrl }} size={200} resizeMode="contain" />
          ) : (
            <QrCode value={code} size={200} />
          )}
        </TouchableOpacity>
        <TextInput
          accessibilityLabel="Código Pix"
          multiline
          value={code}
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
      </>
    );
  };

  return (
    <BottomSheet ref={attachSheet} height={height / 1.2} label="Código Pix" onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text bold middle center color={appTheme.blue} accessibilityRole="header">
          {TITLE}
        </Text>
        {readAmount(value) > 0 && (
          <Text bold middle center color={appTheme.redOrange}>
            {formatMoney(readAmount(value))}
          </Text>
        )}
        {draw()}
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
