/*
 * Draws a picture that grows by a double tap or two fingers, follows one finger while enlarged,
 * and reports a downward pull at its normal size. The gesture handlers are made once and keep the
 * current scale and offset in variables of their closure. Changes of these go through `place`,
 * which limits them, moves the animated values without a redraw, and tells React whether the
 * picture is enlarged.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Image,
  PanResponder,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

const DOUBLE_TAP_MS = 300;
const TAP_TOLERANCE = 10;
const CLOSING_PULL = 100;
const CLOSER = 2.5;
const CLOSEST = 4;

type Props = {
  uri: string;
  label: string;
  /** Called when the picture is enlarged, and when it fits the window again. */
  onZoom: (isZoomed: boolean) => void;
  onPullDown: () => void;
};

const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

/** The distance between two fingers; undefined for one finger. */
function spread({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [a, b] = touches;
  return b && Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);
}

export function ZoomablePicture({ uri, label, onZoom, onPullDown }: Props) {
  const { width, height } = useWindowDimensions();
  const [isZoomed, setZoomed] = useState(false);
  // The handlers below are made at the first render only. Through this ref they still see the
  // current window size and callback, for instance after the phone was turned.
  const latest = useRef({ width, height, onPullDown });
  useEffect(() => {
    latest.current = { width, height, onPullDown };
  });

  const [{ look, handlers }] = useState(() => {
    const scale = new Animated.Value(1);
    const offset = new Animated.ValueXY();
    const now = { scale: 1, x: 0, y: 0 };
    let start = { ...now, spread: 0 };
    let lastTap = 0;

    const place = (wanted: typeof now) => {
      // An enlarged picture overhangs the window by this share on each side. At scale 2.5 and a
      // width of 400 that is 0.75 * 400 = 300 either way; at scale 1 it is 0, which puts the
      // picture back in the centre.
      const room = (wanted.scale - 1) / 2;
      now.scale = wanted.scale;
      now.x = within(wanted.x, latest.current.width * room);
      now.y = within(wanted.y, latest.current.height * room);
      scale.setValue(now.scale);
      offset.setValue(now);
      setZoomed(now.scale > 1);
    };
    const tap = () => {
      const isSecond = Date.now() - lastTap < DOUBLE_TAP_MS;
      // The reset makes a third quick tap the first of a new pair, not another second one.
      lastTap = isSecond ? 0 : Date.now();
      if (isSecond) place({ scale: now.scale > 1 ? 1 : CLOSER, x: 0, y: 0 });
    };
    const responder = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Another view, such as a pager, may take over the gesture only while the picture isn't
      // enlarged.
      onPanResponderTerminationRequest: () => now.scale === 1,
      onPanResponderGrant: () => {
        // `dx` and `dy` count from the start of the gesture, so they need the place where it
        // began.
        start = { ...now, spread: 0 };
      },
      onPanResponderMove: (event, { dx, dy }) => {
        const fingers = spread(event);
        if (fingers) {
          // The first distance measured is the reference: from scale 1, fingers that part from 100
          // to 250 give 2.5, and at 600 the scale stops at `CLOSEST`.
          start.spread ||= fingers;
          const factor = (start.scale * fingers) / start.spread;
          place({ ...now, scale: Math.min(Math.max(factor, 1), CLOSEST) });
        } else if (now.scale > 1 && !start.spread) {
          // After a pinch, the finger that stays down doesn't move the picture, which would make
          // it jump.
          place({ ...now, x: start.x + dx, y: start.y + dy });
        }
      },
      onPanResponderRelease: (_, { dx, dy }) => {
        if (start.spread) return;
        if (Math.hypot(dx, dy) < TAP_TOLERANCE) tap();
        else if (now.scale === 1 && dy > CLOSING_PULL && dy > Math.abs(dx)) latest.current.onPullDown();
      },
    });
    const transform = [{ translateX: offset.x }, { translateY: offset.y }, { scale }];
    return { look: { transform }, handlers: responder.panHandlers };
  });

  // Runs after mounting too, so the owner first hears `false`.
  useEffect(() => onZoom(isZoomed), [isZoomed, onZoom]);

  // Otherwise browsers would zoom and scroll the whole page.
  const ownTouches = { touchAction: isZoomed ? 'none' : 'pan-x' } as ViewStyle;
  return (
    <Animated.View style={[styles.fill, ownTouches, look]} {...handlers}>
      <Image
        accessible
        accessibilityLabel={label}
        source={{ uri }}
        resizeMode="contain"
        style={styles.fill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
