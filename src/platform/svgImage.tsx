import { SvgCssUri } from 'react-native-svg/css';

export type SvgImageProps = {
  uri: string;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** Fills the given size whatever the drawing's own shape is. */
  stretch?: boolean;
};

/** The same each time, or the library would fetch the drawing anew with each one. */
const leaveEmpty = () => undefined;

/** A vector drawing from an address, with its style sheets. One that can't be loaded leaves its place empty. */
export function SvgImage({ uri, width = '100%', height = '100%', stretch }: SvgImageProps) {
  return (
    <SvgCssUri
      // It never forgets a failure.
      key={uri}
      uri={uri}
      width={width}
      height={height}
      preserveAspectRatio={stretch ? 'none' : undefined}
      onError={leaveEmpty}
    />
  );
}
