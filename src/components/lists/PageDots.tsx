import { StyleSheet, View } from 'react-native';

type Props = { count: number /** From 0. */; active: number };

/** Which of several pages lies in view. */
export const PageDots = ({ count, active }: Props) => (
  <View
    style={styles.row}
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Página ${active + 1} de ${count}`}
  >
    {Array.from({ length: count }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
      <View key={place} style={[styles.dot, place !== active && styles.other]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingVertical: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  other: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
