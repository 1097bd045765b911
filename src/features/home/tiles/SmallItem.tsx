/*
 * Draws a menu tile as a coloured square with an icon and a caption below it. The sizes follow
 * from the window's width and the user's font scale, with the longest caption word as the lower
 * limit. `TileFill` paints the square, and the whole tile, caption included, reacts to the tap.
 */
import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { MenuTile } from '../../../types/home';
import { TileFill } from './TileFill';

/** Width of the longest word, "Telemedicina". */
const LONGEST_WORD = 96;

type Props = { item: MenuTile; onPress: () => void };

/** A square tile with its caption below. */
export function SmallItem({ item, onPress }: Props) {
  // `fontScale` goes into the caption's minimum height: a label size of 10 gives 26 at scale 1 and
  // 39 at scale 1.5.
  const { width, fontScale } = useWindowDimensions();
  // A window 414 wide gives about 108; one 360 wide would give about 93, so 96 is used. The limit
  // takes over below a width of 371.
  const tile = Math.max(LONGEST_WORD, width / 3.5 - 10);
  const side = tile * 0.8;
  // In the layout a larger `minWidth` wins over `width`, so the tile can still grow; the square
  // keeps the side computed from `tile`.
  const minWidth = useWordWidth(LONGEST_WORD);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.tile, { width: tile, minWidth }]}
    >
      <TileFill item={item} style={[styles.square, { width: side, height: side }]}>
        {!!item.icon && <SvgImage uri={item.icon} width="70%" height="70%" />}
      </TileFill>
      <Text
        size={item.label_size}
        color={item.label_color}
        textBreakStrategy="simple"
        // Every caption has the height of two lines, so that the tiles below stay in line.
        style={[styles.label, { minHeight: 2.6 * fontScale * (item.label_size ?? appTheme.medium) }]}
      >
        {item.label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', marginBottom: 12 },
  square: {
    marginBottom: 10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { width: '100%', textAlign: 'center', fontFamily: appTheme.MontserratMedium },
});
