import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Modal,
  PanResponder,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AboveKeyboard } from '../../platform/keyboard';
import { nativeDriver } from '../../platform/nativeDriver';
import { restoreFocus } from '../../platform/screenTitle';
import { ToastLayer } from '../../platform/toastLayer';
import { useBackClose } from './useBackClose';
import { useOwnScreen } from './useOwnScreen';
import { useTurn, WindowHolder } from './useTurn';
import { useWasOpen } from './useWasOpen';

export type SheetHandle = { open: () => void; close: () => void };

type Props = {
  ref?: Ref<SheetHandle>;
  /** In layout units, above the system's own bar; by default the window's height less 100. */
  height?: number;
  closeOnDragDown?: boolean;
  /** Only a drag that starts on the strip along the top edge moves the sheet. */
  dragFromTopOnly?: boolean;
  closeOnPressMask?: boolean;
  closeOnPressBack?: boolean;
  /** How long opening and closing take, each, in milliseconds. */
  duration?: number;
  /** Runs once the sheet is gone, however it was closed. */
  onClose?: () => void;
  /** Runs when the sheet is on the screen: the moment to focus a field in it. */
  onShow?: () => void;
  /** What a screen reader calls the sheet. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Phase = 'closed' | 'open' | 'closing';

const noBars = { top: 0, bottom: 0 };
const CLOSING_DRAG = 100;
const CLOSING_SPEED = 0.8;
/** Makes the grip high enough for a finger. The sheet grows by it, so that its content keeps its room. */
const GRIP_MARGIN = 12;

/**
 * A sheet that slides up from the bottom edge and is opened and closed through its handle.
 *
 * It stands on the toolkit's own Modal, which lies over other Modals and, in a browser, keeps the keyboard's focus
 * inside and gives it back. The sheet libraries would also add an animation engine of about 1 MB to a browser's start.
 */
export function BottomSheet({ ref, ...props }: Props) {
  const [phase, setPhase] = useState<Phase>('closed');
  const [handle] = useState<SheetHandle>(() => ({
    open: () => setPhase('open'),
    close: () => setPhase(now => (now === 'open' ? 'closing' : now)),
  }));
  useImperativeHandle(ref, () => handle, [handle]);
  const wasOpen = useWasOpen(phase !== 'closed');
  if (!wasOpen) return null;
  return (
    <Sheet
      {...props}
      phase={phase}
      close={handle.close}
      onClose={() => {
        setPhase('closed');
        props.onClose?.();
      }}
    />
  );
}

type SheetProps = Omit<Props, 'ref'> & {
  phase: Phase;
  close: () => void;
  onClose: () => void;
};

function Sheet({
  phase,
  close,
  height,
  closeOnDragDown = true,
  dragFromTopOnly = true,
  closeOnPressMask = true,
  closeOnPressBack = true,
  duration = 250,
  onClose,
  onShow,
  label = 'Janela',
  style,
  children,
}: SheetProps) {
  const windowHeight = useWindowDimensions().height;
  /** The window reaches under the system's bars. */
  const { top, bottom } = useContext(SafeAreaInsetsContext) ?? noBars;
  const wantedHeight = height === undefined ? windowHeight - 100 : height + bottom;
  const sheetHeight = Math.min(wantedHeight + (closeOnDragDown ? GRIP_MARGIN : 0), windowHeight);
  /** 0 is below the screen's edge, 1 fully open. */
  const [shown] = useState(() => new Animated.Value(0));

  const slide = useEffectEvent(() => {
    const toValue = phase === 'open' ? 1 : 0;
    Animated.timing(shown, { toValue, duration, useNativeDriver: nativeDriver }).start(({ finished }) => {
      if (finished && toValue === 0) onClose();
    });
  });
  const isWanted = useOwnScreen(phase !== 'closed');
  const [isShown, own] = useTurn(isWanted);
  const endUnseen = useEffectEvent(() => {
    shown.setValue(0);
    onClose();
  });
  useEffect(() => {
    if (isShown && phase !== 'closed') slide();
    // Its screen went out of view, which stopped the closing animation.
    else if (phase === 'closing') endUnseen();
  }, [phase, isShown]);
  useEffect(() => () => shown.stopAnimation(), [shown]);

  const back = closeOnPressBack ? close : undefined;
  useBackClose(isWanted, back);

  const drag = useDrag(
    dragFromTopOnly,
    dy => shown.setValue(1 - Math.max(dy, 0) / sheetHeight),
    (dy, speed) => {
      if (dy > CLOSING_DRAG || (dy > 0 && speed > CLOSING_SPEED)) close();
      else Animated.spring(shown, { toValue: 1, bounciness: 0, useNativeDriver: nativeDriver }).start();
    },
  );

  return (
    <Modal
      visible={isShown}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      accessibilityLabel={label}
      onShow={onShow}
      onRequestClose={back}
      onDismiss={restoreFocus}
    >
      <AboveKeyboard
        // While the user types, the keyboard pushes a high sheet up to the top.
        style={[styles.window, { paddingTop: top }]}
        // In browsers the outermost view that takes touches can't take over a touch that began on a view inside it.
        // This handler makes the panel the second such view, so that a mouse may drag it by its grip.
        onStartShouldSetResponder={() => false}
      >
        {/* Neither focusable nor named: keyboards and screen readers close the sheet by Back, Escape or the strip. */}
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: shown }]}>
          <Pressable
            testID="sheet.backdrop"
            accessible={false}
            {...unfocusable}
            style={StyleSheet.absoluteFill}
            onPress={closeOnPressMask ? close : undefined}
          />
        </Animated.View>
        <Animated.View
          testID="sheet.panel"
          style={[
            styles.panel,
            { height: sheetHeight, paddingBottom: bottom },
            style,
            {
              transform: [
                { translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] }) },
              ],
            },
          ]}
          {...(closeOnDragDown ? drag.panel : undefined)}
        >
          {closeOnDragDown && (
            <View testID="sheet.strip" style={styles.strip} {...drag.strip}>
              <Pressable
                style={styles.grip}
                onPress={close}
                accessibilityRole="button"
                accessibilityLabel="Fechar"
              >
                <View style={styles.bar} />
              </Pressable>
            </View>
          )}
          <WindowHolder value={own}>{children}</WindowHolder>
        </Animated.View>
      </AboveKeyboard>
      <ToastLayer />
    </Modal>
  );
}

/**
 * Follows a downward drag, and leaves sideways drags to the content. The panel also follows a drag that starts on the
 * strip: a mouse has left the strip before its movement counts as a drag.
 */
function useDrag(
  fromStripOnly: boolean,
  onMove: (dy: number) => void,
  onRelease: (dy: number, speed: number) => void,
) {
  const latest = useRef({ fromStripOnly, onMove, onRelease });
  useEffect(() => {
    latest.current = { fromStripOnly, onMove, onRelease };
  });
  const [handlers] = useState(() => {
    let isOnStrip = false;
    const noteStart = (onStrip: boolean) => () => {
      isOnStrip = onStrip;
      return false;
    };
    const responder = PanResponder.create({
      // Runs before the strip's own handler, which may set `isOnStrip` again.
      onStartShouldSetPanResponderCapture: noteStart(false),
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        (isOnStrip || !latest.current.fromStripOnly) && dy > 5 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => latest.current.onMove(dy),
      onPanResponderRelease: (_, { dy, vy }) => latest.current.onRelease(dy, vy),
      onPanResponderTerminate: () => latest.current.onRelease(0, 0),
    });
    return {
      panel: responder.panHandlers,
      strip: { onStartShouldSetResponderCapture: noteStart(true) },
    };
  });
  return handlers;
}

/** In browsers an opening window focuses its first focusable element, even one with a `tabIndex` of -1. */
const unfocusable = { tabIndex: Platform.OS === 'web' ? null : -1 } as { tabIndex: -1 };

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.47)' },
  panel: {
    width: '100%',
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: 'white',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  strip: { alignItems: 'center', zIndex: 1, userSelect: 'none' },
  grip: {
    width: 100,
    height: 32 + GRIP_MARGIN,
    paddingBottom: GRIP_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: { width: 40, height: 5, borderRadius: 5, backgroundColor: '#cccccc' },
});
