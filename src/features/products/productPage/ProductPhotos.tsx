/*
 * Shows a product's photos as a sideways pager with dots, and opens a full-screen viewer on a
 * press. Scrolling updates current, which both marks the dot and tells ImageViewer where to start,
 * so the viewer opens at the photo in view.
 */
import '../../../platform/mouseDrag';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageViewer } from '../../../components/dialogs/ImageViewer';
import { Image, TouchableOpacity } from '../../../components/uiKit';

/** The photos of a product, one at a time; a press opens them in full screen. */
export function ProductPhotos({ photos }: { photos: string[] }) {
  // The window's width is both the width of each photo and the divisor for the scroll offset; the
  // two must stay equal, or current drifts from the visible photo. At width 390, an offset of 500
  // gives 1.28, rounded to place 1, and 600 gives 1.54, rounded to place 2.
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {photos.map((uri, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the photos are fixed, and two may be the same
            key={place}
            accessibilityLabel={`Ampliar foto ${place + 1} de ${photos.length}`}
            onPress={() => setOpen(true)}
            style={{ width }}
          >
            <Image source={{ uri }} resizeMode="contain" progressiveRenderingEnabled height={130} />
          </TouchableOpacity>
        ))}
      </ScrollView>
      {photos.length > 1 && (
        <View style={styles.dots}>
          {photos.map((_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            <View key={place} style={[styles.dot, place !== current && styles.otherDot]} />
          ))}
        </View>
      )}
      <ImageViewer images={photos} open={isOpen} index={current} onClose={() => setOpen(false)} />
    </View>
  );
}

/**
 * The dots keep their 10 × 10 layout box even when scaled to 0.6, so the row doesn't shift as the
 * current one changes.
 */
const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  otherDot: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
