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

/** The content below leaves room for the band with the company's logo. */
export const HEADER_COMPANY_LOGO_HEIGHT = 100;
/** The row with the delivery place. */
const PLACE_HEIGHT = 62;

/** The room that the content below leaves: the usual one, or more where large texts make the header higher. */
export function useHeaderRoom(usual: number) {
  const [height, setHeight] = useState(0);
  return [Math.max(usual, height), setHeight] as const;
}

type Props = {
  /** Vertical scroll position of the content below; without it nothing moves. */
  scrollOffset?: Animated.Value;
  /** Keeps the header in one colour, in place of white that turns blue. */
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
  /** The arrow leads there in place of the home. */
  onBack?: () => void;
  /** Told how high the header is. */
  onHeight?: (height: number) => void;
};

/** Lies over the top of a screen. As the content scrolls, the search band stays and turns blue. */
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
  /** The search band stays below it. */
  const statusBarHeight = useStatusBarHeight();
  const [end, noteEnd] = useHeaderRoom(PLACE_HEIGHT + logoHeight);

  const isBlue = useIsScrolledPast(scrollOffset, end - logoHeight, end);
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
          style={[{ opacity: follow(1, 0) ?? 1 }, isBlue && outOfReach]}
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

/** Turns true beyond the far mark and false again only before the near one, so that it never flickers. */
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

/** Scrolled away: in a browser what can't be seen mustn't take the focus either. Phones know no such style. */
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
