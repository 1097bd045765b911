import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { appTheme } from '../../../components/theme';
import { nativeDriver } from '../../../platform/nativeDriver';

/** Stands where a row of products is about to be. */
export function SimilarProductLoader() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 500, useNativeDriver: nativeDriver });
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Carregando"
      style={[styles.all, { opacity }]}
    >
      <View style={[styles.bar, styles.title]} />
      <View style={styles.row}>
        {[1, 2, 3].map(place => (
          <View key={place} style={styles.product}>
            <View style={[styles.bar, styles.picture]} />
            <View style={[styles.bar, styles.line]} />
            <View style={[styles.bar, styles.line]} />
          </View>
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  all: { marginLeft: 20, marginTop: 25, overflow: 'hidden' },
  bar: { borderRadius: 2, backgroundColor: appTheme.gainsboro },
  title: { width: 200, height: 16, marginBottom: 34 },
  row: { flexDirection: 'row' },
  product: { width: 150, height: 200 },
  picture: { width: 120, height: 130 },
  line: { width: 120, height: 10, marginTop: 15 },
});
