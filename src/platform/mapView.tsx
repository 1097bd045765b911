import type { StyleProp, ViewStyle } from 'react-native';
import Maps from 'react-native-maps';
import type { Position } from '../types/user';

export type MapViewProps = {
  /** The centre at first; later changes have no effect. */
  center: Position;
  /** Height and width of what is shown, in degrees. */
  span: Position;
  /** Called with the new centre after each pan; without it the map can't be panned. */
  onMove?: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
};

/** Import this component lazily: it brings the map library with it. */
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
