/*
 * Draws a band that looks like a search field, next to an optional scanner button. It holds no
 * text of its own: the parent passes the current search as `title` and reacts to the presses. The
 * scanner is the one action handled here, by navigating to its screen.
 */
import { Animated, StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { BarcodeIcon } from '../../../components/illustrations/BarcodeIcon';
import { ClearSearch } from '../../../components/inputs/SearchBox';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useNavigation } from '../../../utils/useNavigation';

type Props = {
  /** Colour of the magnifier. */
  color?: string;
  /** Mixes the magnifier's colour: from 0 (grey) to 1 (`color`). */
  colorShare?: Animated.AnimatedInterpolation<number>;
  /**
   * Also read out as the field's label.
   */
  title?: string;
  onPress?: () => void;
  /** Shows the cross that clears the search. */
  showIcon?: boolean;
  /**
   * The cross lies beside the pressable field, not inside it, so clearing doesn't call `onPress`
   * too.
   */
  onPressIcon?: () => void;
  showCodeBar?: boolean;
};

/** Looks like a search field, but opens the search when pressed. Also has the button of the barcode scanner. */
export function HeaderSearch({
  color = appTheme.blue,
  colorShare,
  title,
  onPress,
  showIcon = false,
  onPressIcon,
  showCodeBar = true,
}: Props) {
  const navigation = useNavigation();
  // `||` instead of `??`, so that an empty title shows the hint as well.
  const text = title || 'Pesquise seu produto...';
  // With `colorShare`, a grey magnifier lies under the coloured one, whose opacity is the share:
  // at 0.5 both are half visible. Without it, just the coloured one is drawn, in the normal
  // layout.
  return (
    <View row style={styles.band}>
      <View row style={[styles.frame, styles.search]}>
        <TouchableOpacity row style={styles.field} accessibilityLabel={text} onPress={onPress}>
          <View>
            {colorShare && <Icon family="FontAwesome" name="search" size={15} color={appTheme.nobel} />}
            <Animated.View style={colorShare && [StyleSheet.absoluteFill, { opacity: colorShare }]}>
              <Icon family="FontAwesome" name="search" size={15} color={color} />
            </Animated.View>
          </View>
          <Text numberOfLines={1} color={showIcon ? appTheme.black : appTheme.gray48} style={styles.text}>
            {text}
          </Text>
        </TouchableOpacity>
        {showIcon && <ClearSearch onPress={onPressIcon} />}
      </View>
      {showCodeBar && (
        <TouchableOpacity
          style={[styles.frame, styles.scanner]}
          accessibilityLabel="Fazer leitura do código de barra de um produto"
          onPress={() => navigation.navigate('Scanner')}
        >
          <BarcodeIcon width={35} height={35} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * `frame` gives field and scanner the same border and minimum height. `field` fills the height of
 * the frame, so a press above or below the text counts too.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 10, paddingHorizontal: 15, gap: 10 },
  frame: {
    minHeight: 53,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  search: { flex: 1, alignItems: 'center', paddingHorizontal: 15 },
  field: { flex: 1, height: '100%', alignItems: 'center' },
  text: { flex: 1, marginLeft: 10 },
  scanner: { width: 53, alignItems: 'center', justifyContent: 'center' },
});
