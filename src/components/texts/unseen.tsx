import { StyleSheet, Text } from 'react-native';

/** The name of a screen without a visible title, for screen readers only. */
export const UnseenTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.unseen}>
    {text}
  </Text>
);

/** Tells a screen reader what has changed in view. Keep it mounted: only a change of its text is announced. */
export const Announcement = ({ text }: { text: string }) => (
  <Text accessibilityLiveRegion="polite" style={styles.unseen}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
