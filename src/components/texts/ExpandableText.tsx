/*
 * Shows a text cut to a number of lines and lets a press open or close it. While it is collapsed,
 * the text is drawn twice, once cut and once whole but unseen, and the two measured heights tell
 * whether anything is hidden. Only then, or when the text is open, do the arrow and the press
 * work.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { Text, type TextProps } from '../uiKit';

type Props = Omit<TextProps, 'style'> & {
  /** Lines shown while collapsed. */
  numberOfLines?: number;
  /** Whether the text may collapse. */
  active?: boolean;
  /** Styles the outer box. */
  style?: StyleProp<ViewStyle>;
};

/** A text that collapses to some lines behind an arrow. */
export function ExpandableText({ numberOfLines, active = false, children, style, ...text }: Props) {
  // Undefined means that the whole text is shown.
  const [limit, setLimit] = useState(active ? numberOfLines : undefined);
  const [wholeHeight, setWholeHeight] = useState(0);
  const [shownHeight, setShownHeight] = useState(0);
  // A new number of lines collapses an opened text again.
  useEffect(() => {
    if (active) setLimit(numberOfLines);
  }, [active, numberOfLines]);

  // The spare unit absorbs rounding between the two measurements: heights of 60 and 40 count as
  // cut, 40.5 and 40 don't.
  const isCut = limit !== undefined && wholeHeight > shownHeight + 1;
  // An open text is never cut, so it needs the second condition to be closed again.
  const canToggle = active && numberOfLines !== undefined && (isCut || limit === undefined);
  const toggle = () => {
    // Has to come before the state change, since it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setLimit(limit === undefined ? numberOfLines : undefined);
  };
  return (
    <Pressable
      onPress={toggle}
      disabled={!canToggle}
      accessibilityRole={canToggle ? 'button' : undefined}
      aria-expanded={canToggle ? limit === undefined : undefined}
      style={style}
    >
      <View>
        <Text
          {...text}
          numberOfLines={limit}
          onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
        >
          {children}
        </Text>
        {limit !== undefined && (
          // Browsers don't report the lines of a text: this unseen copy tells how high it is when whole.
          <View style={styles.unseen} aria-hidden importantForAccessibility="no-hide-descendants">
            <Text {...text} onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}>
              {children}
            </Text>
          </View>
        )}
        {isCut && <View style={styles.fade} />}
      </View>
      {canToggle && (
        <Icon
          family="MaterialIcons"
          name={isCut ? 'keyboard-arrow-down' : 'keyboard-arrow-up'}
          size={30}
          style={styles.arrow}
        />
      )}
    </Pressable>
  );
}

/**
 * The unseen copy is pinned left and right to wrap at the same width as the shown text, and is
 * absolute so that it adds no height.
 */
const styles = StyleSheet.create({
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 15,
    opacity: 0.7,
    backgroundColor: 'white',
  },
  arrow: { alignSelf: 'center' },
});
