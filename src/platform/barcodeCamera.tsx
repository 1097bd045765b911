import { type BarcodeType, CameraView } from 'expo-camera';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { AppState, type StyleProp, type ViewStyle } from 'react-native';
import { prepareDecoder } from './barcodeDecoder';
import { askPermission, hasPermission } from './permissions';

type Props = {
  codes: BarcodeType[];
  /** Called with the text of a code, repeatedly while the code is in the picture. */
  onRead: (text: string) => void;
  /** Called when the camera has started. */
  onReady?: () => void;
  /** Shown while the camera may not be used. */
  refused: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Films with the back camera and reads codes, as long as it is on the screen. */
export function BarcodeCamera({ codes, onRead, onReady, refused, style }: Props) {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    const prepare = (mayFilm: typeof hasPermission) =>
      void prepareDecoder()
        .then(() => mayFilm('camera'))
        .then(setAllowed, () => setAllowed(false));
    prepare(askPermission);
    // The user may have allowed the camera in the settings meanwhile.
    const listener = AppState.addEventListener(
      'change',
      state => state === 'active' && prepare(hasPermission),
    );
    return () => listener.remove();
  }, []);

  // In browsers the library keeps calling the first callbacks that it was given.
  const latest = useRef({ onRead, onReady });
  latest.current = { onRead, onReady };
  const read = useCallback(({ data }: { data: string | null }) => {
    if (data) latest.current.onRead(data);
  }, []);
  const ready = useCallback(() => latest.current.onReady?.(), []);
  const refuse = useCallback(() => setAllowed(false), []);

  if (isAllowed === false) return refused;
  return isAllowed ? (
    <CameraView
      style={style}
      facing="back"
      flash="auto"
      mute
      mirror={false}
      barcodeScannerSettings={{ barcodeTypes: codes }}
      onBarcodeScanned={read}
      onCameraReady={ready}
      onMountError={refuse}
    />
  ) : null;
}
