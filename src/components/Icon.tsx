// All icon families need this module. Without this import, the bundler would put it into the file that all later
// parts of the application share.
import '@expo/vector-icons/createIconSet';
import type { ComponentType } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { loadIconFont } from '../platform/iconFont';
import { lazily } from '../utils/lazily';
import { appTheme } from './theme';

/** A family's glyph table and font are fetched when an icon of it is first drawn. */
const loaders = {
  AntDesign: () => import('@expo/vector-icons/AntDesign'),
  Entypo: () => import('@expo/vector-icons/Entypo'),
  EvilIcons: () => import('@expo/vector-icons/EvilIcons'),
  Feather: () => import('@expo/vector-icons/Feather'),
  FontAwesome: () => import('@expo/vector-icons/FontAwesome'),
  Fontisto: () => import('@expo/vector-icons/Fontisto'),
  Ionicons: () => import('@expo/vector-icons/Ionicons'),
  MaterialCommunityIcons: () => import('@expo/vector-icons/MaterialCommunityIcons'),
  MaterialIcons: () => import('@expo/vector-icons/MaterialIcons'),
  Octicons: () => import('@expo/vector-icons/Octicons'),
  SimpleLineIcons: () => import('@expo/vector-icons/SimpleLineIcons'),
};

export type IconFamily = keyof typeof loaders;
export type Glyph<Family extends IconFamily> = keyof Awaited<
  ReturnType<(typeof loaders)[Family]>
>['default']['glyphMap'];

type GlyphProps = { name: string; size: number; color: string };

type Family = {
  glyphMap: Record<string, number>;
  getFontFamily: () => string;
  loadFont: () => Promise<void>;
  font: Record<string, number>;
};

/** If a family can't be fetched, only its icons stay blank, not the whole screen. */
const fetchFamily = async (load: () => Promise<{ default: unknown }>): Promise<ComponentType<GlyphProps>> => {
  try {
    const family = (await load()).default as Family;
    await loadIconFont(family);
    const { glyphMap } = family;
    const font = { fontFamily: family.getFontFamily(), fontWeight: 'normal', fontStyle: 'normal' } as const;
    // The library's own component would draw the same text inside four others.
    return ({ name, size, color }) => (
      <Text
        selectable={false}
        allowFontScaling={false}
        style={[{ fontSize: size, lineHeight: size, color }, font]}
      >
        {String.fromCodePoint(glyphMap[name])}
      </Text>
    );
  } catch {
    return () => null;
  }
};

const families = new Map(
  Object.entries(loaders).map(([family, load]) => [family, lazily(() => fetchFamily(load))]),
);

/** Fetches a family before an icon of it is drawn. */
export const fetchIcons = (family: IconFamily) => families.get(family)?.load();

type Props<Family extends IconFamily> = {
  family: Family;
  name: Glyph<Family>;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** For an icon that says something by itself. Screen readers skip an icon without it. */
  accessibilityLabel?: string;
};

export function Icon<Family extends IconFamily>({
  family,
  name,
  size = 20,
  color = appTheme.black,
  style,
  accessibilityLabel,
}: Props<Family>) {
  const Glyphs = families.get(family);
  const reading = accessibilityLabel
    ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel } as const)
    : ({ 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const);
  return (
    <View {...reading} style={[{ minWidth: size, minHeight: size, alignItems: 'center' }, style]}>
      {Glyphs && <Glyphs name={String(name)} size={size} color={color} />}
    </View>
  );
}
