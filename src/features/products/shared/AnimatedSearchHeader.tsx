import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useStatusBar } from '../../../components/headers/useStatusBar';
import { useStatusBarHeight } from '../../../components/headers/useStatusBarHeight';
import { renderImage } from '../../../components/renderImage';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { DeliveryAddressHeader } from '../../places/shared/DeliveryAddressHeader';
import { HeaderSearch } from './HeaderSearch';

/** Height of the company's logo; screens that show it leave that much more room for the header. */
export const HEADER_COMPANY_LOGO_HEIGHT = 100;
/** Height of the row with the delivery place. */
const PLACE_HEIGHT = 62;

/** Height that a screen has to leave free for the header: `usual`, or more if large texts make the header higher. */
export function useHeaderRoom(usual: number) {
  const [height, setHeight] = useState(0);
  return [Math.max(usual, height), setHeight] as const;
}

type Props = {
  /** Vertical scroll position of the content below; without it the header doesn't move. */
  scrollOffset?: Animated.Value;
  /** Keeps the header in this colour instead of turning from white to blue. */
  color?: string;
  /** Without it the search box opens the search tab. */
  onPress?: (() => void) | null;
  placeholder?: string;
  showIcon?: boolean;
  onPressIcon?: () => void;
  /** False leaves only the search band. */
  animate?: boolean;
  showCodeBar?: boolean;
  showLogo?: boolean;
  /** What the arrow does instead of opening the home. */
  onBack?: () => void;
  /** Called with the header's height. */
  onHeight?: (height: number) => void;
};

/** A header above the content of a screen. When the content scrolls, only the search band stays, and turns blue. */
export function AnimatedSearchHeader({
  scrollOffset,
  color,
  onPress = () => undefined,
  placeholder,
  showIcon = false,
  onPressIcon,
  animate = true,
  showCodeBar = true,
  showLogo = false,
  onBack,
  onHeight,
}: Props) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const title = useAppSelector(state => state.app.homeInfo.header?.title);
  const logo = useAppSelector(state => state.app.homeInfo.config?.url_logo_company);
  const hasLogo = useAppSelector(state => isOn(state.user.st_show_logo_in_app)) && showLogo;
  const logoHeight = hasLogo ? HEADER_COMPANY_LOGO_HEIGHT : 0;
  /** The search band never moves behind the status bar. */
  const statusBarHeight = useStatusBarHeight();
  const [end, noteEnd] = useHeaderRoom(PLACE_HEIGHT + logoHeight);

  const isBlue = useIsScrolledPast(scrollOffset, end - logoHeight, end);
  /** Whether the place and the logo have scrolled away. They come back into view before the band turns white. */
  const areAway = useIsScrolledPast(scrollOffset, end, end);
  useStatusBar(color ?? (isBlue ? appTheme.blue : undefined));

  const follow = <Value extends string | number>(from: Value, to: Value, start = 0) =>
    scrollOffset?.interpolate<Value>({
      inputRange: [start, end],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  const backgroundColor = color ?? follow(appTheme.white, appTheme.blue, logoHeight) ?? appTheme.white;
  const moves = animate && scrollOffset;
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[
        styles.header,
        { backgroundColor },
        moves && { transform: [{ translateY: follow(0, -end) as Animated.AnimatedInterpolation<number> }] },
      ]}
    >
      {animate && (
        <Animated.View
          onLayout={({ nativeEvent }) => noteEnd(nativeEvent.layout.height - statusBarHeight)}
          style={[{ opacity: follow(1, 0) ?? 1 }, areAway && outOfReach]}
        >
          <DeliveryAddressHeader color={color} onBack={onBack} />
          {hasLogo && (
            <View style={styles.logo} accessible accessibilityRole="image" accessibilityLabel="Sua empresa">
              {!!logo &&
                renderImage({
                  url: logo,
                  imageProps: { width: width - 30, height: HEADER_COMPANY_LOGO_HEIGHT },
                })}
            </View>
          )}
        </Animated.View>
      )}
      <HeaderSearch
        title={placeholder || title}
        color={animate ? appTheme.blue : color}
        colorShare={animate ? (follow(0, 1) as Animated.AnimatedInterpolation<number>) : undefined}
        onPress={onPress ?? (() => navigation.navigate('Search'))}
        showIcon={showIcon}
        onPressIcon={onPressIcon}
        showCodeBar={showCodeBar}
      />
    </Animated.View>
  );
}

/** Becomes true when `offset` exceeds `far`, and false only when it is below `near`, so that it doesn't flicker. */
function useIsScrolledPast(offset: Animated.Value | undefined, near: number, far: number) {
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const listener = offset?.addListener(({ value }) => setPast(was => (was ? value >= near : value > far)));
    return () => {
      if (listener) offset?.removeListener(listener);
    };
  }, [offset, near, far]);
  return isPast;
}

/** Keeps the focus of a browser out of controls that have scrolled away. Phones ignore this style. */
const outOfReach = { visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10_000 },
  logo: {
    height: HEADER_COMPANY_LOGO_HEIGHT,
    paddingHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
