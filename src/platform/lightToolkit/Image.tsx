/*
 * Draws a picture as an `<img>` that fills a light `View`, so that the caller's layout applies to
 * the box and the resize mode to the picture. Props, styles and sources that this can't reproduce
 * send the whole call, unchanged, to the toolkit's image. The toolkit's static functions are
 * attached to the export, so callers find them here as well.
 */
import { forwardRef, type SyntheticEvent } from 'react';
import ToolkitImage from 'react-native-web/dist/exports/Image';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import type { Props } from './element';
import View from './View';

/**
 * The last three are looked up by resize mode; a mode without an entry, such as "repeat", goes to
 * the toolkit.
 */
const styles = StyleSheet.create({
  root: { flexBasis: 'auto', overflow: 'hidden', zIndex: 0 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: -1 },
  contain: { objectFit: 'contain' },
  cover: { objectFit: 'cover' },
  stretch: { objectFit: 'fill' },
});

type Source = { uri?: string; width?: number; height?: number };

/** Props that only the toolkit's own image supports. */
const toolkitOnly = /^(on[A-Z]|tintColor|blurRadius|defaultSource|draggable|children)/;
const toolkitStyles = ['tintColor', 'shadowOffset', 'filter'];

/** Hides a picture that can't be loaded. A screen reader still reads its name. */
const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  // Stays on this element only: the `key` below gives another address a new, visible `<img>`.
  currentTarget.style.opacity = '0';
};

/** Draws a plain `<img>`. The toolkit draws a background, and watches the picture's loading and size for that. */
const Image = forwardRef<unknown, Props>((props, ref) => {
  const { source, resizeMode, style, ...rest } = props;
  const look: Props = StyleSheet.flatten(style) ?? {};
  const fit = String(resizeMode || look.resizeMode || 'cover') as keyof typeof styles;
  const { uri, width, height } = (source ?? {}) as Source;
  // A source that is null is drawn here as an empty box, while a missing one or a number goes to
  // the toolkit.
  const needsToolkit =
    ref ||
    !(fit in styles) ||
    typeof source !== 'object' ||
    Array.isArray(source) ||
    uri?.startsWith('data:image/svg+xml;utf8,') ||
    toolkitStyles.some(name => name in look) ||
    Object.keys(rest).some(name => toolkitOnly.test(name));
  if (needsToolkit) return <ToolkitImage {...props} ref={ref} />;

  const [className, inline] = StyleSheet([styles.picture, styles[fit]], {});
  const label = (props['aria-label'] ?? props.accessibilityLabel ?? '') as string;
  // The caller's style follows the source's size and so overrides it.
  return (
    <View {...rest} style={[styles.root, { width, height }, style, { resizeMode: null }]}>
      {uri && (
        <img
          key={uri}
          src={uri}
          alt={label}
          draggable={false}
          className={className}
          style={inline}
          onError={hide}
        />
      )}
    </View>
  );
});
Image.displayName = 'Image';

const { getSize, prefetch, queryCache } = ToolkitImage;
export default Object.assign(Image, { getSize, prefetch, queryCache });
