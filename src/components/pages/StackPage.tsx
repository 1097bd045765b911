/*
 * Lays a first page and a sheet in one scroll view and ties the look of both to the scroll offset.
 * The offset feeds one animated value, from which the page's scale and shift, its darkening and
 * the chevron's progress are derived without a new render. Taps on the page or the chevron scroll
 * between the two.
 */
import { type ReactNode, useMemo, useRef } from 'react';
import {
  Animated,
  Pressable,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { hasHomeIndicator } from '../../platform/homeIndicator';
import { nativeDriver } from '../../platform/nativeDriver';
import { Animation } from '../Animation';
import { images } from '../images';
import { appTheme } from '../theme';
import { TouchableOpacity } from '../uiKit';

type Props = ScrollViewProps & {
  /** Draws the layer behind the sheet. */
  firstPage: () => ReactNode;
  /** What the sheet holds. */
  children?: ReactNode;
};

/** How far the sheet lies over the foot of the first page, which stays empty. */
const OVERLAP = 30;

/**
 * In a window of 800 this gives 610 with a home indicator. Without one it gives 680, as 100,000 /
 * 800 - 5 = 120 is taken off; the part taken off shrinks as the window grows.
 */
const firstHeight = (window: number) => window - (hasHomeIndicator ? 190 : 100_000 / window - 5);

/** A page with a sheet over its foot. Scrolling pulls the sheet up over the page. */
export function StackPage({ firstPage, children, ...scrolling }: Props) {
  const { height } = useWindowDimensions();
  const minHeight = firstHeight(height);
  const scroll = useRef<ScrollViewInstance>(null);
  // Built once, so that a new render keeps the same value; a fresh one would start at 0 although
  // the row is still scrolled.
  const { follow, page, darkness, chevron } = useMemo(() => {
    const y = new Animated.Value(0);
    // Maps offsets from 0 to `to` onto `from` to `until`. Clamped values stop there, while the
    // extended shift goes on: at an offset of 400 it is 500, and the scale is 0.8.
    const map = (to: number, from: number, until: number, extrapolate: 'clamp' | 'extend' = 'clamp') =>
      y.interpolate({ inputRange: [0, to], outputRange: [from, until], extrapolate });
    return {
      follow: Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver: nativeDriver }),
      page: { transform: [{ scale: map(500, 1, 0.75) }, { translateY: map(200, 0, 250, 'extend') }] },
      darkness: { opacity: map(300, 1, 0.6) },
      chevron: map(100, 0, 0.505),
    };
  }, []);
  // Returns a press handler, so it can be called while rendering.
  const scrollTo = (top: number) => () => scroll.current?.scrollTo({ y: top, animated: true });

  // `scrolling` comes before `ref`, `onScroll` and `style`, so a caller can't replace these and
  // cut the link between offset and animation.
  return (
    <Animated.ScrollView
      showsVerticalScrollIndicator={false}
      {...scrolling}
      ref={scroll}
      scrollEventThrottle={1}
      onScroll={follow}
      style={styles.scroll}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={scrollTo(0)} style={styles.backdrop}>
        <Animated.View style={[styles.light, darkness]}>
          <Animated.View style={[{ minHeight, paddingBottom: OVERLAP }, page]}>{firstPage()}</Animated.View>
        </Animated.View>
      </Pressable>
      <View style={styles.sheet}>
        <TouchableOpacity
          onPress={scrollTo(minHeight / 2)}
          accessibilityLabel="Exibir informações"
          accessibilityHint="Exibe informações sobre o produto"
          alignSelf="center"
          p={10}
        >
          <Animation source={images.v_to_line} progress={chevron} style={styles.chevron} />
        </TouchableOpacity>
        {children}
      </View>
    </Animated.ScrollView>
  );
}

/**
 * The light layer fades to an opacity of 0.6 and lets the black backdrop through, which darkens
 * the page. The sheet's negative margin must match the padding under the first page, or the sheet
 * would cover content.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1, backgroundColor: appTheme.white },
  backdrop: { backgroundColor: appTheme.black },
  light: { backgroundColor: appTheme.white },
  sheet: {
    marginTop: -OVERLAP,
    paddingBottom: 20,
    gap: 6,
    borderRadius: 20,
    backgroundColor: appTheme.white,
    boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.2)',
  },
  chevron: { width: 15, height: 15, transform: [{ rotate: '180deg' }] },
});
