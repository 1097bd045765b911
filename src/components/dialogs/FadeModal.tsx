import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from '../inputs/KeyboardAwareScrollView';
import { SafeAreaModal } from './SafeAreaModal';
import { SpringCard } from './SpringCard';

export type FadeModalProps = {
  open: boolean;
  /** Called by the back button and Escape. */
  onRequestClose?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** Styles the card. Its `flex` is its least height, as a share of the window's. */
  style?: StyleProp<ViewStyle>;
  /** For content that scrolls by itself: on Android a scrolling card would take every drag from it. */
  holdsDocument?: boolean;
  children?: ReactNode;
};

/** While the user types in a field, the button below it stays in view, too. */
const BUTTON_HEIGHT = 100;

/** A card over the dimmed screen that scrolls when it is higher than the window. */
export const FadeModal = memo(function FadeModal({
  open,
  onRequestClose,
  label = 'Janela',
  style,
  holdsDocument = false,
  children,
}: FadeModalProps) {
  const windowHeight = useWindowDimensions().height;
  // Inside a scroll view `flex` has no meaning, and would let the content run over the card: `minHeight` replaces it.
  const { flex = 1, ...look } = StyleSheet.flatten(style) ?? {};
  return (
    <SafeAreaModal
      visible={open}
      transparent
      animationType="fade"
      onRequestClose={onRequestClose}
      accessibilityLabel={label}
      background={dimmed}
    >
      {holdsDocument ? (
        <SpringCard open={open} style={style}>
          {children}
        </SpringCard>
      ) : (
        <KeyboardAwareScrollView contentContainerStyle={styles.middle} bottomOffset={BUTTON_HEIGHT}>
          <SpringCard open={open} style={[styles.card, { minHeight: flex * (windowHeight - 40) }, look]}>
            {children}
          </SpringCard>
        </KeyboardAwareScrollView>
      )}
    </SafeAreaModal>
  );
});

/** The dimmed ground behind a card. */
export const dimmed = 'rgba(0, 0, 0, 0.6)';

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  card: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
