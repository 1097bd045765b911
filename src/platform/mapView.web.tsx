import { Asset } from 'expo-asset';
import { map as createMap, DomUtil, GridLayer } from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { MapViewProps } from './mapView';

const sheet = document.createElement('link');
sheet.rel = 'stylesheet';
sheet.href = Asset.fromModule(require('leaflet/dist/leaflet.css')).uri;
document.head.append(sheet);

/** Without a map service there are no streets: a plain grid shows that the map moves. */
class Grid extends GridLayer {
  createTile() {
    const tile = DomUtil.create('div');
    tile.style.border = '1px solid #ffffff';
    return tile;
  }
}

export function MapView({ center, span, onMove, style }: MapViewProps) {
  const box = useRef<ViewInstance>(null);
  const tellCenter = useEffectEvent(({ lat, lng }: { lat: number; lng: number }) => onMove?.({ lat, lng }));
  const draw = useEffectEvent(() => {
    const canMove = Boolean(onMove);
    const map = createMap(box.current as unknown as HTMLElement, {
      attributionControl: false,
      zoomControl: false,
      dragging: canMove,
      keyboard: canMove,
      touchZoom: 'center',
      scrollWheelZoom: 'center',
      doubleClickZoom: 'center',
    });
    map.addLayer(new Grid({ tileSize: 64 }));
    map.fitBounds([
      [center.lat - span.lat / 2, center.lng - span.lng / 2],
      [center.lat + span.lat / 2, center.lng + span.lng / 2],
    ]);
    map.on('dragend', () => tellCenter(map.getCenter()));
    return map;
  });
  useEffect(() => {
    const map = draw();
    return () => {
      map.remove();
    };
  }, []);

  // `zIndex` gives the map a stacking order of its own: otherwise its panes would cover everything else.
  return <View ref={box} style={[{ zIndex: 0 }, style]} />;
}
