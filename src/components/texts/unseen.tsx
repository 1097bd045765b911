import { StyleSheet, Text } from 'react-native';

/** What a screen without a visible title is called: only a screen reader is told. */
export const UnseenTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.unseen}>
    {text}
  </Text>
);

/** Tells a screen reader what has changed in view. It stays there: only other words in it are told. */
export const Announcement = ({ text }: { text: string }) => (
  <Text accessibilityLiveRegion="polite" style={styles.unseen}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
