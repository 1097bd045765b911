/*
 * Fills the screen with a gradient curtain that says a product is being looked up. The modal is
 * shown as long as `loading` is true, and `onClose` goes both to its close request and to the
 * cancel link on the curtain. Neither of them changes `loading`, so the curtain stays until the
 * parent sets it to false.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

/**
 * Props, not a style: spread into each text before its own props, so a text can still override
 * them.
 */
const white = { color: appTheme.white, center: true };

/** Covers the screen while a product is loading; with `onClose` the user can cancel. */
export const ProductLoadingModal = ({ loading, onClose }: { loading: boolean; onClose?: () => void }) => (
  <SafeAreaModal
    visible={loading}
    animationType="fade"
    accessibilityLabel="Buscando produto"
    onRequestClose={onClose}
    edges={[]}
  >
    <Curtain onClose={onClose} />
  </SafeAreaModal>
);

/**
 * The three texts form one sentence in growing sizes, 30, 35 and 55. Without `onClose` there is no
 * cancel link.
 */
const Curtain = ({ onClose }: { onClose?: () => void }) => (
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
    {onClose && (
      <TouchableOpacity onPress={onClose} style={styles.cancel}>
        <Text {...white} style={{ textDecorationLine: 'underline' }}>
          Cancelar
        </Text>
      </TouchableOpacity>
    )}
  </BrandGradient>
);

const styles = StyleSheet.create({
  curtain: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
  cancel: { minHeight: 44, marginTop: 30, justifyContent: 'center' },
});
