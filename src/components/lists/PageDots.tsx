import { StyleSheet, View } from 'react-native';

type Props = {
  count: number;
  /** From 0. */
  active: number;
  /** For dots on a picture, where the usual colours may be hard to see. */
  colors?: [active: string, others: string];
};

/** Dots that show which of several pages is in view. */
export function PageDots({ count, active, colors }: Props) {
  const lookOfActive = [styles.dot, colors && { backgroundColor: colors[0] }];
  const lookOfOthers = [styles.dot, styles.other, colors && { backgroundColor: colors[1], opacity: 1 }];
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Página ${active + 1} de ${count}`}
    >
      {Array.from({ length: count }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={place} style={place === active ? lookOfActive : lookOfOthers} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingVertical: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  other: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
