import { Modal, type ModalProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ToastLayer } from '../../platform/toastLayer';
import { useBackClose } from './useBackClose';

/** The toolkit's modal window with its content clear of notches and system bars. */
export function SafeAreaModal({ children, ...window }: ModalProps) {
  useBackClose(window.visible ?? true, window.onRequestClose as (() => void) | undefined);
  return (
    <Modal {...window}>
      <SafeAreaView style={{ flex: 1 }}>{children}</SafeAreaView>
      <ToastLayer />
    </Modal>
  );
}
