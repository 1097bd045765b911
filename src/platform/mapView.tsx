import type { StyleProp, ViewStyle } from 'react-native';
import Maps from 'react-native-maps';
import type { Position } from '../types/user';

export type MapViewProps = {
  /** Read once. */
  center: Position;
  /** Height and width of what is shown, in degrees. */
  span: Position;
  /** Told where the centre is after each pan; without it the centre stays. */
  onMove?: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
};

/** Import it lazily: it brings the map library with it. */
export const MapView = ({ center, span, onMove, style }: MapViewProps) => (
  <Maps
    style={style}
    scrollEnabled={Boolean(onMove)}
    scrollDuringRotateOrZoomEnabled={Boolean(onMove)}
    initialRegion={{
      latitude: center.lat,
      longitude: center.lng,
      latitudeDelta: span.lat,
      longitudeDelta: span.lng,
    }}
    onRegionChangeComplete={({ latitude, longitude }) => onMove?.({ lat: latitude, lng: longitude })}
  />
);
