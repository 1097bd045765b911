import { SvgCssUri } from 'react-native-svg/css';

export type SvgImageProps = {
  uri: string;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** Fills the given size whatever the drawing's own shape is. */
  stretch?: boolean;
};

/** Defined only once: with a new function at each drawing, the library would fetch the file again. */
const leaveEmpty = () => undefined;

/** A vector drawing from an address, with its style sheets. One that can't be loaded leaves its place empty. */
export function SvgImage({ uri, width = '100%', height = '100%', stretch }: SvgImageProps) {
  return (
    <SvgCssUri
      // After a failure the library's component stays empty for ever, so each address gets its own.
      key={uri}
      uri={uri}
      width={width}
      height={height}
      preserveAspectRatio={stretch ? 'none' : undefined}
      onError={leaveEmpty}
    />
  );
}
