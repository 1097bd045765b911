import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { MenuTile } from '../../../types/home';
import { TileFill } from './TileFill';

type Props = { item: MenuTile; onPress: () => void };

/** A square tile with its caption below. */
export function SmallItem({ item, onPress }: Props) {
  const side = useWindowDimensions().width / 3.5 - 10;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.tile, { width: side, height: side }]}
    >
      <TileFill item={item} style={styles.square}>
        {!!item.icon && <SvgImage uri={item.icon} width="70%" height="70%" />}
      </TileFill>
      <Text
        size={item.label_size}
        color={item.label_color}
        textBreakStrategy="simple"
        numberOfLines={2}
        style={styles.label}
      >
        {item.label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // The caption hangs over the tile's lower edge into this margin.
  tile: { alignItems: 'center', marginBottom: 50 },
  square: {
    width: '80%',
    height: '80%',
    marginBottom: 10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { width: '100%', marginBottom: 20, textAlign: 'center', fontFamily: appTheme.MontserratMedium },
});
