import { StyleSheet } from 'react-native';
import { images } from '../../../components/images';
import { Image, View } from '../../../components/uiKit';
import type { MapViewProps } from '../../../platform/mapView';
import { lazily } from '../../../utils/lazily';

const MapView = lazily(async () => (await import('../../../platform/mapView')).MapView);

/** A map with a pin that always points at its centre. */
export const AddressMap = (map: MapViewProps) => (
  <View flex={1}>
    <MapView {...map} style={{ flex: 1 }} />
    <View style={styles.pin}>
      <Image source={images.marker} style={{ width: 48, height: 48 }} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  /** Moves the pin up, so that its tip points at the centre. */
  pin: {
    ...StyleSheet.absoluteFill,
    paddingBottom: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
