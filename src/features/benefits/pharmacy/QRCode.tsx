/*
 * Fills the screen with a camera that looks for QR codes, under a title and a frame that only
 * guide the eye. If the camera is refused, a form for pasting the code takes its place. Both ways
 * end in the same `onReadQRCode`, so the caller needn't know where a code came from. What to do
 * with the code, and keeping it as `lastCode`, is left to the caller.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { BarcodeCamera } from '../../../platform/barcodeCamera';
import { openSettings } from '../../../platform/permissions';

type Props = {
  title: string;
  /** The last code, so that a user who typed it needn't do so again for another try. */
  lastCode: string;
  /**
   * Gets the camera's text as it was read, but typed text without the spaces around it and never
   * empty.
   */
  onReadQRCode: (text: string) => void;
};

/** Reads QR codes with the camera; without a camera the user types the code. */
export function QRCode({ title, lastCode, onReadQRCode }: Props) {
  // The camera is off while another screen covers this one.
  if (!useIsFocused()) return null;
  return (
    <View flex={1} bg={appTheme.black}>
      <BarcodeCamera
        codes={['qr']}
        onRead={onReadQRCode}
        refused={<TypedCode lastCode={lastCode} onSend={onReadQRCode} />}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.finder]}>
        <Text bold middle center color={appTheme.white} accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <View style={styles.frame} />
      </View>
    </View>
  );
}

/** The field for a typed code, shown over the viewfinder. */
function TypedCode({ lastCode, onSend }: { lastCode: string; onSend: (text: string) => void }) {
  // `lastCode` is only the initial value, so a later change of it doesn't overwrite what the user
  // is typing. Losing the focus unmounts this field, and on return it starts from `lastCode`
  // again.
  const [code, setCode] = useState(lastCode);
  return (
    <KeyboardAwareScrollView style={styles.typed} contentContainerStyle={styles.form}>
      <Text bold middle center accessibilityRole="header">
        Cole o código Pix
      </Text>
      <Text center>
        Não foi possível usar a câmera. Peça à farmácia o código do Pix “copia e cola” e cole-o aqui.
      </Text>
      <TextField label="Código Pix" multiline value={code} onChangeText={setCode} autoCapitalize="none" />
      <GradientButton
        text="Continuar"
        disable={!code.trim()}
        color={code.trim() ? undefined : appTheme.grey50}
        onPress={() => onSend(code.trim())}
      />
      {Platform.OS !== 'web' && <UnderlineBtn btnLabel="Permitir a câmera" onPress={openSettings} />}
    </KeyboardAwareScrollView>
  );
}

/**
 * The finder lies over the camera and lets touches through. It is rendered after the camera, so
 * `typed` needs its `zIndex` and opaque background to cover it.
 */
const styles = StyleSheet.create({
  finder: { pointerEvents: 'none', alignItems: 'center', justifyContent: 'center' },
  title: {
    position: 'absolute',
    top: 20,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  frame: { width: 260, height: 260, borderWidth: 3, borderRadius: 16, borderColor: appTheme.white },
  typed: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: appTheme.white },
  form: { padding: 20, gap: 15 },
});
