import { ActivityIndicator, StyleSheet } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';

const white = { color: appTheme.white, center: true };

/** Lies over everything while a product is being fetched; the back button calls `onClose`. */
export const ProductLoadingModal = ({ loading, onClose }: { loading: boolean; onClose?: () => void }) =>
  loading ? (
    <SafeAreaModal
      visible
      animationType="fade"
      accessibilityLabel="Buscando produto"
      onRequestClose={onClose}
    >
      <BrandGradient style={styles.curtain}>
        <Text {...white} size={30}>
          Buscando
        </Text>
        <Text {...white} size={35} fontFamily={appTheme.MontserratExtraBold}>
          informações do
        </Text>
        <Text {...white} size={55} fontFamily={appTheme.MontserratExtraBold}>
          produto
        </Text>
        <ActivityIndicator size="large" color={appTheme.white} accessibilityLabel="Carregando" />
      </BrandGradient>
    </SafeAreaModal>
  ) : null;

const styles = StyleSheet.create({
  curtain: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
});
