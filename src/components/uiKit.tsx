import { type Ref, useState } from 'react';
import type * as Toolkit from 'react-native';
// Imported by name: otherwise the whole module, with its lists and animations, would load at the start.
import {
  Platform,
  type ScrollViewInstance,
  StyleSheet,
  type TextInstance,
  type TextStyle,
  ActivityIndicator as ToolkitActivityIndicator,
  Image as ToolkitImage,
  ScrollView as ToolkitScrollView,
  Text as ToolkitText,
  TouchableOpacity as ToolkitTouchableOpacity,
  View as ToolkitView,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Gradient, type GradientProps } from '../platform/gradient';
import { Icon } from './Icon';
import { type Box, boxStyles, type TextStyles, takeStyles, textStyles } from './shortStyles';
import { appTheme, elevation as shadow } from './theme';
import { withFontFace } from './theme/fontFace';

type RowProps = { row?: boolean; elevation?: number };

export type ViewProps = Box<Toolkit.ViewProps> & RowProps & { ref?: Ref<ViewInstance> };

export function View({ row, elevation, style, ...props }: ViewProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  return <ToolkitView {...rest} style={[boxLook(row, elevation), short, style]} />;
}

const boxLook = (row?: boolean, depth = 0): ViewStyle => ({
  flexDirection: row ? 'row' : 'column',
  ...(depth > 0 && shadow(depth)),
});

/** The size that a finger needs. A control that is smaller takes presses around it, too, up to `MAX_MARGIN` away. */
const FINGERTIP = 44;
const MAX_MARGIN = 14;

const lacking = (size: number) => Math.min(Math.max((FINGERTIP - size) / 2, 0), MAX_MARGIN);

/**
 * How far a control's touch area reaches beyond it on phones. No further than needed: where it covers a neighbour that
 * was drawn before, the neighbour doesn't get the press.
 */
function usePhoneMargin(onLayout: Toolkit.ViewProps['onLayout']): Toolkit.ViewProps | undefined {
  const [x, setX] = useState(0);
  const [y, setY] = useState(0);
  return {
    hitSlop: { left: x, right: x, top: y, bottom: y },
    onLayout: event => {
      const { width, height } = event.nativeEvent.layout;
      setX(lacking(width));
      setY(lacking(height));
      onLayout?.(event);
    },
  };
}

const useMargin: typeof usePhoneMargin = Platform.OS === 'web' ? () => undefined : usePhoneMargin;

/** Browsers only: how far the clear box that takes presses around a control lies from the control's edges. */
const touchMargin = `clamp(${-MAX_MARGIN}px, (100% - ${FINGERTIP}px) / 2, 0px)` as `${number}%`;

/** Puts the touch area of a control below neighbouring controls, too, not only below the control's own content. */
const besideOthers = Platform.OS === 'web' && ({ zIndex: 'auto' } as unknown as ViewStyle);

export type TouchableProps = Box<Toolkit.TouchableOpacityProps> & RowProps & { ref?: Ref<ViewInstance> };

/** Announced as a button; a card that holds other buttons passes `accessibilityRole="none"`. */
export function TouchableOpacity({ row, elevation, style, children, ...props }: TouchableProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  const margin = useMargin(rest.onLayout);
  return (
    <ToolkitTouchableOpacity
      accessibilityRole="button"
      {...rest}
      {...margin}
      style={[besideOthers, boxLook(row, elevation), short, style]}
    >
      {/* Browsers have no `hitSlop`: a clear box takes presses around the control, where no other control lies. */}
      {Platform.OS === 'web' && <ToolkitView style={styles.touchMargin} />}
      {children}
    </ToolkitTouchableOpacity>
  );
}

export type ScrollViewProps = Box<Toolkit.ScrollViewProps> & { ref?: Ref<ScrollViewInstance> };

export function ScrollView({ style, ...props }: ScrollViewProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  return (
    <ToolkitScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...rest}
      style={[short, style]}
    />
  );
}

export type ImageProps = Box<Toolkit.ImageProps>;

export function Image({ style, ...props }: ImageProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  const role = rest.accessibilityLabel
    ? ({ accessible: true, accessibilityRole: 'image' } as const)
    : undefined;
  return <ToolkitImage {...role} {...rest} style={[short as Toolkit.ImageStyle, style]} />;
}

export type ImageBackgroundProps = Box<Omit<Toolkit.ImageProps, 'style' | 'children'>> &
  Pick<Toolkit.ViewProps, 'style' | 'children'>;

/** A box with a picture behind its content. */
export function ImageBackground({ style, children, ...props }: ImageBackgroundProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  return (
    <ToolkitView style={[short, style]}>
      <ToolkitImage {...rest} style={styles.fill} />
      {children}
    </ToolkitView>
  );
}

type TextLook = {
  /** In layout units; wins over the size flags. */
  size?: number;
  big?: boolean;
  middle?: boolean;
  subtitle?: boolean;
  mediumTiny?: boolean;
  minimum?: boolean;
  bold?: boolean;
  roboto?: boolean;
  right?: boolean;
  center?: boolean;
  color?: TextStyle['color'];
};

export type TextProps = Omit<Toolkit.TextProps, keyof TextStyles> &
  TextStyles &
  TextLook & { ref?: Ref<TextInstance> };

/** A pressable text is a link. Browsers need these props to let the keyboard reach and press it. */
const linkProps: Toolkit.TextProps = {
  accessibilityRole: 'link',
  ...(Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent) => {
      if (key === 'Enter') (currentTarget as HTMLElement).click();
    },
  }),
};

export function Text({ style, ...props }: TextProps) {
  const [short, rest] = takeStyles(props, textStyles);
  const { size, big, middle, subtitle, mediumTiny, minimum, bold, roboto, right, center, color, ...others } =
    rest as Toolkit.TextProps & TextLook;
  const look: TextStyle = {
    fontSize:
      size ??
      (big
        ? appTheme.max
        : middle
          ? appTheme.middle
          : subtitle
            ? appTheme.subtitle
            : mediumTiny
              ? appTheme.mediumTiny
              : minimum
                ? appTheme.minimum
                : appTheme.medium),
    fontFamily: bold ? appTheme.MontserratBold : roboto ? appTheme.Roboto : appTheme.MontserratMedium,
    color: color || appTheme.black,
    textAlign: right ? 'right' : center ? 'center' : 'left',
  };
  return (
    <ToolkitText
      {...(others.onPress && linkProps)}
      {...others}
      style={withFontFace(StyleSheet.flatten([look, short, style]) as TextStyle)}
    />
  );
}

export type GradientViewProps = Box<Omit<GradientProps, 'colors'>> & {
  colors?: GradientProps['colors'];
};

/** A gradient from top to bottom, unless `toRight` is set. */
export function GradientView({
  colors = [appTheme.white, appTheme.white, appTheme.white],
  style,
  ...props
}: GradientViewProps) {
  const [short, rest] = takeStyles(props, boxStyles);
  return <Gradient {...rest} colors={colors} style={[short, style]} />;
}

/** Here `ml` and `mr` are layout units, not steps of the spacing scale. */
export function SmallImage({ ml = 10, mr = 0, style, ...props }: ImageProps & { ml?: number; mr?: number }) {
  return (
    <Image
      progressiveRenderingEnabled
      {...props}
      style={[{ width: 40, height: 40, borderRadius: 5, marginLeft: ml, marginRight: mr }, style]}
    />
  );
}

/** A spinner that covers its whole parent. */
export function LoadingAbsolute() {
  return (
    <ToolkitView style={styles.over}>
      <ToolkitActivityIndicator accessibilityLabel="Carregando" />
    </ToolkitView>
  );
}

type IconLook = { size?: number; color?: string };

export function ArrowButton({ size = 22, color = '#343434' }: IconLook) {
  return <Icon family="FontAwesome" name="chevron-right" size={size} color={color} />;
}

type Direction = { up?: boolean; down?: boolean; right?: boolean };

export function ArrowButtonHandler({ up, down, right, size = 22, color = '#A9A9A9' }: IconLook & Direction) {
  const name = up ? 'chevron-up' : down ? 'chevron-down' : right ? 'chevron-right' : 'chevron-left';
  return <Icon family="FontAwesome" name={name} size={size} color={color} />;
}

export function InfoIcon({ big, color = appTheme.blue }: { big?: boolean; color?: string }) {
  return <Icon family="AntDesign" name="info-circle" size={big ? 30 : 20} color={color} />;
}

export function Dot({ size = 5 }: { size?: number }) {
  return <View size={size} bg={appTheme.gray44} borderRadius={20} style={{ marginHorizontal: 2 }} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  touchMargin: {
    position: 'absolute',
    top: touchMargin,
    right: touchMargin,
    bottom: touchMargin,
    left: touchMargin,
    zIndex: -1,
  },
});
