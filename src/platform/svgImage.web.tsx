import { Image } from 'react-native';
import type { SvgImageProps } from './svgImage';

/** Browsers draw an SVG like any other picture, without the library that phones need for it. */
export function SvgImage({ uri, width = '100%', height = '100%', stretch }: SvgImageProps) {
  return <Image source={{ uri }} resizeMode={stretch ? 'stretch' : 'contain'} style={{ width, height }} />;
}
