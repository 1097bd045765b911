/*
 * Draws a round arrow button that floats over the lower right corner of its parent. It only calls
 * `onPress`: the parent does the scrolling and decides when to render it. The other view props go
 * to the outer view, where the caller's style comes last and so can move the button.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { TouchableOpacity, View, type ViewProps } from '../../../components/uiKit';

/** Button in the lower right corner of a long list. */
export const ScrollToTopButton = ({ onPress, ...view }: ViewProps & { onPress: () => void }) => (
  <View {...view} style={[styles.place, view.style]}>
    <TouchableOpacity accessibilityLabel="Voltar ao início da lista" onPress={onPress} style={styles.button}>
      <Icon family="FontAwesome" name="arrow-up" size={20} color={appTheme.white} />
    </TouchableOpacity>
  </View>
);

/**
 * A radius of 25 is half of the 50 by 50 size, which makes the circle; keep them in step.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, bottom: 20 },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.blue,
  },
});
