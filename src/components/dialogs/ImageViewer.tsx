import '../../platform/mouseDrag';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../Icon';
import { TouchableOpacity } from '../uiKit';
import { SafeAreaModal } from './SafeAreaModal';
import { ZoomablePicture } from './ZoomablePicture';

type Props = {
  /** Addresses of the pictures. */
  images: string[];
  open: boolean;
  /** The index of the first picture shown. */
  index?: number;
  onClose: () => void;
};

/** Pictures over the whole screen. Two taps or two fingers look closer; a pull down, the cross or Back closes. */
export function ImageViewer({ images, open, index = 0, onClose }: Props) {
  return (
    <SafeAreaModal
      visible={open}
      transparent
      animationType="fade"
      accessibilityLabel="Fotos"
      background="black"
      onRequestClose={onClose}
    >
      <Pictures images={images} index={index} onClose={onClose} />
    </SafeAreaModal>
  );
}

function Pictures({ images, index = 0, onClose }: Omit<Props, 'open'>) {
  const { width } = useWindowDimensions();
  const [isZoomed, setZoomed] = useState(false);
  const row = useRef<ScrollViewInstance>(null);
  const showFirst = () => row.current?.scrollTo({ x: index * width, animated: false });
  return (
    <View style={styles.window}>
      <ScrollView
        ref={row}
        onLayout={showFirst}
        horizontal
        pagingEnabled
        // A finger on an enlarged picture moves that picture.
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
      >
        {images.map((uri, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pictures are fixed, and two may be the same
          <View key={place} style={{ flex: 1, width }}>
            <ZoomablePicture
              uri={uri}
              label={`Foto ${place + 1} de ${images.length}`}
              onZoom={setZoomed}
              onPullDown={onClose}
            />
          </View>
        ))}
      </ScrollView>
      <TouchableOpacity accessibilityLabel="Fechar" onPress={onClose} style={styles.close}>
        <Icon family="MaterialIcons" name="close" size={30} color="white" />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  close: {
    position: 'absolute',
    top: 15,
    right: 15,
    padding: 5,
    borderRadius: 20,
    backgroundColor: '#00000080',
  },
});
