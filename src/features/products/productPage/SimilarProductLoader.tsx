/*
 * Draws grey bars in the shape of a title and three product cards, pulsing until the real row
 * replaces them.
 */
import { StyleSheet, View } from 'react-native';
import { Pulse } from '../../../components/pages/Pulse';
import { appTheme } from '../../../components/theme';

/** Placeholder for a row of products that is loading. */
export function SimilarProductLoader() {
  return (
    <Pulse style={styles.all}>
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
    </Pulse>
  );
}

/**
 * Each column is 150 wide with bars of 120, which leaves gaps of 30. Three columns need 450, so
 * overflow is hidden to cut off what a narrower screen can't fit.
 */
const styles = StyleSheet.create({
  all: { marginLeft: 20, marginTop: 25, overflow: 'hidden' },
  bar: { borderRadius: 2, backgroundColor: appTheme.gainsboro },
  title: { width: 200, height: 16, marginBottom: 34 },
  row: { flexDirection: 'row' },
  product: { width: 150, height: 200 },
  picture: { width: 120, height: 130 },
  line: { width: 120, height: 10, marginTop: 15 },
});
