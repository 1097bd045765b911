import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { appTheme, baseColors } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { BarcodeCamera } from '../../../platform/barcodeCamera';
import { openSettings } from '../../../platform/permissions';
import { Authorazation } from '../shared/Authorazation';
import { MissingProductSheet } from '../shared/MissingProductSheet';
import { useScanner } from './useScanner';

const REASON =
  'Precisamos de autorização para acessar sua câmera. Desta forma poderemos pesquisar mais rápido os preços ao redor';

/** Finds a product by the bar code on its box. */
export function Scanner() {
  const { sheet, isSearching, onBarCodeRead, onReady, report, onSheetClosed } = useScanner();
  // Turns the camera off while another screen is in front.
  const isInFront = useIsFocused();
  return (
    <View flex={1} bg={appTheme.black}>
      {isInFront && (
        <BarcodeCamera
          codes={['ean13']}
          onRead={onBarCodeRead}
          onReady={onReady}
          refused={<Refused />}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Finder isSearching={isSearching} />
      <MissingProductSheet
        reference={sheet}
        question="Não encontramos seu produto!"
        report={report}
        success={report.isSent}
        onClose={() => {
          report.end();
          onSheetClosed();
        }}
      />
    </View>
  );
}

/** Covers the camera's picture except for a window, in which the user has to place the code. */
function Finder({ isSearching }: { isSearching: boolean }) {
  const { height } = useWindowDimensions();
  const band = { flex: Math.round((height - 300) / 20) };
  return (
    <View style={[StyleSheet.absoluteFill, styles.finder]}>
      <BrandGradient style={[styles.band, band]}>
        <Text size={22} center color={appTheme.white} accessibilityRole="header">
          {'Aponte para o\nCÓDIGO DE BARRAS\ndo produto.'}
        </Text>
      </BrandGradient>
      <View row flex={20}>
        <View flex={1} bg={baseColors.COLOR_START} />
        <View style={styles.window}>
          {isSearching && (
            <ActivityIndicator size="large" color={appTheme.white} accessibilityLabel="Buscando produto" />
          )}
        </View>
        <View flex={1} bg={baseColors.COLOR_END} />
      </View>
      <BrandGradient style={[styles.band, band]} />
    </View>
  );
}

const askSettings = () =>
  showAlert('Saluvia', REASON, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Configurações', onPress: openSettings },
  ]);

const Refused = () => (
  <View style={[StyleSheet.absoluteFill, styles.refused]}>
    <Authorazation message={REASON} />
    <View row px="40px">
      <ComponentButtonOutline label="Autorizar" onPress={askSettings} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  finder: { pointerEvents: 'none' },
  band: { alignItems: 'center', justifyContent: 'center' },
  window: {
    width: 300,
    maxWidth: '94%',
    borderWidth: 1,
    borderColor: appTheme.white,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  refused: { zIndex: 1, justifyContent: 'center', backgroundColor: appTheme.white },
});
