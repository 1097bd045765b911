/*
 * Turns short style properties such as `mt` or `bg` into native styles. Two tables, one for boxes
 * and one for texts, give each property name a function that returns the style entries for its
 * value; both are built once, when the module loads. `takeStyles` looks up a component's
 * properties in one of them, runs the functions in the table's order and hands back one style and
 * the properties left over.
 */
import type { DimensionValue, TextStyle, ViewStyle } from 'react-native';

/** A step of the spacing scale (whole numbers from 0 to 8), layout units (other numbers) or a text such as "10px". */
type Space = number | string;
type Size = DimensionValue | `${number}px`;

type Side = '' | 't' | 'r' | 'b' | 'l' | 'x' | 'y';
type LongSide = '' | 'Top' | 'Right' | 'Bottom' | 'Left' | 'X' | 'Y';
/**
 * Allows both spellings of a side, such as `mt` and `marginTop`, or `px` and `paddingX`. The loop
 * that fills `spacing` must produce the same names.
 */
type SpaceStyles = { [K in `${'m' | 'p'}${Side}` | `${'margin' | 'padding'}${LongSide}`]?: Space };
type SizeStyles = { [K in 'width' | 'height' | 'minWidth' | 'minHeight' | 'maxWidth' | 'maxHeight']?: Size };
/**
 * Derived from the FLEX list, so a name added there is accepted by the types and converted by the
 * tables at once.
 */
type FlexStyles = Pick<ViewStyle, (typeof FLEX)[number]>;
type BorderStyles = Pick<ViewStyle, (typeof BORDER)[number]>;
type PositionStyles = Pick<ViewStyle, (typeof POSITION)[number]>;

export type BoxStyles = SpaceStyles &
  SizeStyles &
  FlexStyles &
  BorderStyles &
  PositionStyles &
  Pick<ViewStyle, 'backgroundColor' | 'opacity' | 'overflow' | 'display' | 'boxShadow'> & {
    color?: TextStyle['color'];
    bg?: ViewStyle['backgroundColor'];
    /** Width and height at once. */
    size?: Size;
    /** Such as "1px solid #d4d4d4", or the width alone. */
    border?: string | number;
  };

/** The toolkit's own properties, with the short style properties in place of those of the same name. */
export type Box<P> = Omit<P, keyof BoxStyles> & BoxStyles;

export type TextStyles = SpaceStyles &
  FlexStyles &
  Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'textAlign' | 'fontStyle'> & {
    /** A step of the font scale (whole numbers from 0 to 8), layout units or a text such as "18px". */
    fontSize?: number | string;
    lineHeight?: number | string;
    letterSpacing?: number | string;
  };

/**
 * The index is the step: `p={3}` gives 16. Numbers past the end are taken as layout units, so 8
 * gives 512 but 9 gives 9.
 */
const SPACE = [0, 4, 8, 16, 32, 64, 128, 256, 512];
const FONT_SIZE = [12, 14, 16, 20, 24, 32, 48, 64, 72];

const FLEX = [
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexDirection',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'gap',
] as const;
const BORDER = [
  'borderWidth',
  'borderStyle',
  'borderColor',
  'borderRadius',
  'borderTopWidth',
  'borderTopColor',
  'borderRightWidth',
  'borderRightColor',
  'borderBottomWidth',
  'borderBottomColor',
  'borderLeftWidth',
  'borderLeftColor',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;
const POSITION = ['position', 'zIndex', 'top', 'right', 'bottom', 'left'] as const;

type ToStyle = (value: unknown) => Record<string, unknown>;
type StyleTable = Record<string, ToStyle>;

/** Turns "10px" into 10, because native styles know no "px". */
const units = (value: unknown) =>
  typeof value === 'string' && /^-?[\d.]+px$/.test(value) ? Number.parseFloat(value) : value;

/**
 * Looks up the size of a step and keeps its sign, so that negative margins work: -3 or "-3" gives
 * -16 on the spacing scale. A number without a step, such as 20 or 1.5, stays as it is, and "10px"
 * goes through `units`.
 */
const step = (scale: number[]) => (value: unknown) => {
  const number = typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value;
  if (typeof number !== 'number') return units(value);
  const size = scale[Math.abs(number)];
  return size === undefined ? number : Math.sign(number) * size;
};

/**
 * Numbers from 0 to 1 are shares of the parent: 0.5 gives "50%" and 1 gives "100%", not one unit.
 * Larger numbers stay layout units.
 */
const share = (value: unknown) =>
  typeof value === 'number' && value >= 0 && value <= 1 ? `${value * 100}%` : units(value);

const set =
  (style: string, convert: (value: unknown) => unknown = units): ToStyle =>
  value => ({ [style]: convert(value) });

const same = (names: readonly string[]): StyleTable =>
  Object.fromEntries(names.map(name => [name, set(name)]));

/**
 * The colour takes all words after the second, joined again, because one like "rgba(0, 0, 0, 0.2)"
 * holds blanks itself. A plain 2 sets the width alone.
 */
const border: ToStyle = value => {
  const [width, style, ...color] = String(value).split(' ');
  return {
    borderWidth: Number.parseFloat(width),
    ...(style && { borderStyle: style }),
    ...(color.length > 0 && { borderColor: color.join(' ') }),
  };
};

const sides = { '': '', x: 'Horizontal', y: 'Vertical', t: 'Top', r: 'Right', b: 'Bottom', l: 'Left' };
const spacing: StyleTable = {};
for (const name of ['margin', 'padding']) {
  for (const [short, long] of Object.entries(sides)) {
    const toStyle = set(name + long, step(SPACE));
    spacing[name[0] + short] = toStyle;
    // Only Horizontal and Vertical are longer than 6 letters; they are shortened to X and Y, which
    // gives `marginX` beside `mx`.
    spacing[name + (long.length > 6 ? short.toUpperCase() : long)] = toStyle;
  }
}
const flex = same(FLEX);

/** Later entries win over earlier ones that set the same style. */
export const boxStyles: StyleTable = {
  ...same(['color']),
  bg: set('backgroundColor'),
  ...same(['backgroundColor', 'opacity']),
  ...spacing,
  // Unlike `width`, this doesn't read 1 as the full width. It stands before `width` and `height`
  // so that either can override its half.
  size: value => ({ width: units(value), height: units(value) }),
  width: set('width', share),
  ...same(['height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'overflow', 'display']),
  ...flex,
  border,
  ...same(BORDER),
  ...same(POSITION),
  ...same(['boxShadow']),
};

/**
 * Has no `color` or `width`, so `takeStyles` leaves those among the other properties of a text.
 */
export const textStyles: StyleTable = {
  ...spacing,
  fontSize: set('fontSize', step(FONT_SIZE)),
  ...same(['fontFamily', 'fontWeight', 'lineHeight', 'textAlign', 'fontStyle', 'letterSpacing']),
  ...flex,
};

/**
 * Remembers the position of each name in its table, for sorting in `takeStyles`.
 */
const places = new Map(
  [boxStyles, textStyles].map(table => [
    table,
    new Map(Object.keys(table).map((name, place) => [name, place])),
  ]),
);

/** Splits properties: those that the table knows become one style, the others are returned unchanged. */
export function takeStyles<P extends object>(props: P, table: StyleTable) {
  // Found by identity: pass `boxStyles` or `textStyles` itself, not a copy.
  const place = places.get(table) as Map<string, number>;
  const rest: Record<string, unknown> = {};
  const found: string[] = [];
  for (const name of Object.keys(props)) {
    if (place.has(name)) found.push(name);
    else rest[name] = props[name as keyof P];
  }
  // Makes the result independent of the order in which the caller wrote the properties:
  // `width={0.5} size={40}` gives a width of "50%" and a height of 40 either way round.
  found.sort((a, b) => Number(place.get(a)) - Number(place.get(b)));
  const style = {};
  for (const name of found) {
    const value = props[name as keyof P];
    // A known property without a value sets no style, and isn't passed on either; 0 does count as
    // a value.
    if (value !== undefined && value !== null) Object.assign(style, table[name](value));
  }
  return [style, rest as Omit<P, keyof BoxStyles | keyof TextStyles>] as const;
}
