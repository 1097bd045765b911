import { type ComponentType, lazy, Suspense } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { UriProps } from 'react-native-svg';
import { Image, type ImageProps } from './uiKit';

// Few screens show a vector logo, so the library that draws them is fetched with the first one.
const SvgUri = lazy(async () => ({ default: (await import('react-native-svg')).SvgUri }));

type Logo = {
  url?: string;
  /** Wins over every picture. */
  Icon?: ComponentType;
  imageProps?: ImageProps;
  svgProps?: Partial<UriProps>;
  source?: ImageSourcePropType;
};

/** Draws a partner's logo: a component of ours, a vector drawing or a picture. */
export function renderImage({ url, Icon, imageProps = {}, svgProps = {}, source }: Logo) {
  if (Icon) return <Icon />;
  if (url?.endsWith('.svg')) {
    return (
      <Suspense fallback={null}>
        <SvgUri uri={url} width="100%" height="100%" {...svgProps} />
      </Suspense>
    );
  }
  return (
    <Image source={source ?? { uri: url }} width={100} height={40} resizeMode="contain" {...imageProps} />
  );
}
