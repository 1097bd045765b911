import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useLongestWord } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { MenuTile } from '../../../types/home';
import { TileFill } from './TileFill';

type Props = { item: MenuTile; onPress: () => void };

/** A wide tile: the caption on the left, the picture at the lower right. */
export function MediumItem({ item, onPress }: Props) {
  const { width } = useWindowDimensions();
  const { label = '', label_size = appTheme.medium } = item;
  const isLong = useLongestWord(label, label_size) > (width / 2 - 40) * 0.8;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.tile}>
      <TileFill item={item} style={styles.fill}>
        <Text size={label_size} color={item.label_color} style={[styles.label, isLong && styles.longLabel]}>
          {label}
        </Text>
        <View style={styles.picture}>{!!item.icon && <SvgImage uri={item.icon} />}</View>
      </TileFill>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, minHeight: 80, marginHorizontal: 10, marginBottom: 10 },
  fill: { flex: 1, alignItems: 'flex-start', borderRadius: 10, padding: 10 },
  label: { width: '80%', fontFamily: appTheme.MontserratExtraBold },
  /** Gives a long word such as "Telemedicina" the whole width, above the picture, so that it isn't broken on narrow phones. */
  longLabel: { width: 'auto', alignSelf: 'stretch', marginRight: -10 },
  picture: { position: 'absolute', right: 10, bottom: 10, width: '30%', maxWidth: 60, height: 50 },
});
