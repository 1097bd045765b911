import { Image, type ImageRequireSource, type StyleProp, type ViewStyle } from 'react-native';
import Maps, { Marker } from 'react-native-maps';
import type { Position } from '../types/user';

export type MapViewProps = {
  center: Position;
  /** Width and height of what is shown, in degrees. */
  span: Position;
  /** A picture of 48 by 48 that points at the centre. */
  marker?: ImageRequireSource;
  /** Told where the centre is after each pan; without it the map stays still. */
  onMove?: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
};

/** Import it lazily: it brings the map library with it. */
export const MapView = ({ center, span, marker, onMove, style }: MapViewProps) => (
  <Maps
    style={style}
    scrollEnabled={Boolean(onMove)}
    initialRegion={{
      latitude: center.lat,
      longitude: center.lng,
      latitudeDelta: span.lat,
      longitudeDelta: span.lng,
    }}
    onRegionChangeComplete={({ latitude, longitude }) => onMove?.({ lat: latitude, lng: longitude })}
  >
    {marker && (
      <Marker coordinate={{ latitude: center.lat, longitude: center.lng }}>
        <Image source={marker} style={{ width: 48, height: 48 }} />
      </Marker>
    )}
  </Maps>
);
