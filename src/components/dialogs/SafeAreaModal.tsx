import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ToastLayer } from '../../platform/toastLayer';
import { useBackClose } from './useBackClose';
import { useTurn, WindowQueue } from './useTurn';

/** The toolkit's modal window with its content clear of notches and system bars. */
export function SafeAreaModal({ children, visible = true, ...window }: ModalProps) {
  const isShown = useTurn(visible);
  const [inside] = useState(() => []);
  useBackClose(visible, window.onRequestClose as (() => void) | undefined);
  return (
    <Modal {...window} visible={isShown}>
      <WindowQueue value={inside}>
        <SafeAreaView style={{ flex: 1 }}>{children}</SafeAreaView>
      </WindowQueue>
      <ToastLayer />
    </Modal>
  );
}
