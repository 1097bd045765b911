import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { MenuTile } from '../../../types/home';
import { TileFill } from './TileFill';

type Props = { item: MenuTile; onPress: () => void };

/** A wide tile: the caption on the left, the picture at the lower right. */
export function MediumItem({ item, onPress }: Props) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.tile}>
      <TileFill item={item} style={styles.fill}>
        <Text size={item.label_size} color={item.label_color} style={styles.label}>
          {item.label}
        </Text>
        <View style={styles.picture}>{!!item.icon && <SvgImage uri={item.icon} />}</View>
      </TileFill>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, minHeight: 80, marginHorizontal: 10, marginBottom: 10 },
  fill: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', borderRadius: 10, padding: 10 },
  // Long words such as "Medicamentos" stay whole on narrow phones: they end above the picture's edge.
  label: { width: '80%', fontFamily: appTheme.MontserratExtraBold },
  picture: { width: '30%', maxWidth: 60, height: 50, marginLeft: '-10%', alignSelf: 'flex-end' },
});
