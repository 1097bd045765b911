import { renderImage } from '../renderImage';
import { TouchableOpacity, type TouchableProps, View, type ViewProps } from '../uiKit';

export type TouchImageProps = Omit<TouchableProps, 'children' | 'style'> &
  Pick<ViewProps, 'style'> &
  Pick<Parameters<typeof renderImage>[0], 'source' | 'url' | 'Icon' | 'imageProps' | 'svgProps'>;

const size = { width: 25, height: 25 };

/** A small picture to press. */
export function TouchImage({
  disabled = false,
  source,
  url,
  Icon,
  imageProps,
  svgProps,
  onPress,
  ...props
}: TouchImageProps) {
  const picture = renderImage({
    url,
    source,
    Icon,
    imageProps: { ...size, ...imageProps },
    svgProps: { ...size, ...svgProps },
  });
  // Not a disabled button: an `Icon` may hold a button of its own.
  if (disabled) return <View {...props}>{picture}</View>;
  return (
    <TouchableOpacity {...props} onPress={onPress}>
      {picture}
    </TouchableOpacity>
  );
}
