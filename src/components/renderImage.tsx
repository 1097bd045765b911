import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { SvgImage, type SvgImageProps } from '../platform/svgImage';
import { Image, type ImageProps } from './uiKit';

type Logo = {
  url?: string;
  /** Wins over every picture. */
  Icon?: ComponentType;
  imageProps?: ImageProps;
  svgProps?: Partial<SvgImageProps>;
  source?: ImageSourcePropType;
};

/** Draws a partner's logo: a component of ours, a vector drawing or a picture. */
export function renderImage({ url, Icon, imageProps = {}, svgProps = {}, source }: Logo) {
  if (Icon) return <Icon />;
  if (url?.endsWith('.svg')) return <SvgImage uri={url} {...svgProps} />;
  return (
    <Image source={source ?? { uri: url }} width={100} height={40} resizeMode="contain" {...imageProps} />
  );
}
