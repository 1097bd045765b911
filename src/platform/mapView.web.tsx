import 'leaflet/dist/leaflet.css';
import { map as createMap, DomUtil, GridLayer } from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { MapViewProps } from './mapView';

/** Without a map service there are no streets: a plain grid shows that the map moves. */
class Grid extends GridLayer {
  createTile() {
    const tile = DomUtil.create('div');
    tile.style.border = '1px solid #ffffff';
    return tile;
  }
}

export function MapView({ center, span, marker, onMove, style }: MapViewProps) {
  const box = useRef<View>(null);
  const draw = useEffectEvent(() => {
    const isStill = !onMove;
    const map = createMap(box.current as unknown as HTMLElement, {
      attributionControl: false,
      zoomControl: !isStill,
      dragging: !isStill,
      keyboard: !isStill,
      scrollWheelZoom: !isStill,
      doubleClickZoom: !isStill,
    });
    map.addLayer(new Grid({ tileSize: 64 }));
    map.fitBounds([
      [center.lat - span.lat / 2, center.lng - span.lng / 2],
      [center.lat + span.lat / 2, center.lng + span.lng / 2],
    ]);
    map.on('moveend', () => tellCenter(map.getCenter()));
    return map;
  });
  const tellCenter = useEffectEvent(({ lat, lng }: { lat: number; lng: number }) => onMove?.({ lat, lng }));
  useEffect(() => {
    const map = draw();
    return () => {
      map.remove();
    };
  }, []);

  return (
    // Its own stacking order: the map's panes would lie over the application's sheets.
    <View style={[{ backgroundColor: '#dfe7ea', zIndex: 0 }, style]}>
      <View ref={box} style={StyleSheet.absoluteFill} />
      {marker && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.pin]}>
          <Image source={marker} style={{ width: 48, height: 48 }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** The map's panes lie at 400; the tip of the pin, not its middle, is in the centre. */
  pin: { zIndex: 500, alignItems: 'center', justifyContent: 'center', paddingBottom: 48 },
});
