import { StyleSheet } from 'react-native';
import { useStatusBar } from '../../../components/headers/useStatusBar';
import { useStatusBarHeight } from '../../../components/headers/useStatusBarHeight';
import { appTheme } from '../../../components/theme';
import { ArrowButtonHandler, Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = {
  /** Closes the cart, or goes back to its first step. */
  onPress: () => void;
  /** Empties the cart. Without it, the button "Limpar" is missing. */
  onClean?: () => void;
  /** Points the arrow down, for closing the cart, and not to the left, for going back a step. */
  arrowDown?: boolean;
};

export function CartHeader({ onPress, onClean, arrowDown = false }: Props) {
  useStatusBar();
  const paddingTop = useStatusBarHeight();
  return (
    <View row style={[styles.bar, { minHeight: 56 + paddingTop, paddingTop }]}>
      <TouchableOpacity
        accessibilityLabel={arrowDown ? 'Fechar carrinho' : 'Voltar'}
        style={styles.side}
        onPress={onPress}
      >
        <ArrowButtonHandler down={arrowDown} size={20} color={appTheme.grey60} />
      </TouchableOpacity>
      <Text bold middle center flex={1} accessibilityRole="header">
        Carrinho
      </Text>
      <View style={styles.side}>
        {onClean && (
          <TouchableOpacity style={styles.clean} onPress={onClean}>
            <Text bold color={appTheme.cinnabar}>
              Limpar
            </Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 15, alignItems: 'center', backgroundColor: appTheme.white },
  /** Both sides are equally wide, so that the title is centred. */
  side: { minWidth: 70, minHeight: 44, alignItems: 'flex-start', justifyContent: 'center' },
  clean: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
});
