import { Modal, type ModalProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { goOnAfterWindow } from '../../platform/screenTitle';
import { ToastLayer } from '../../platform/toastLayer';
import { useBackClose } from './useBackClose';
import { useOwnScreen } from './useOwnScreen';
import { useTurn, WindowHolder } from './useTurn';
import { useWasOpen } from './useWasOpen';

/** Without `onDismiss`, which Android never calls. */
type Props = Omit<ModalProps, 'onDismiss'> & {
  /** Also over a screen that its own one opens. */
  overOthers?: boolean;
};

/** The toolkit's modal window with its content clear of notches and system bars. */
export function SafeAreaModal({ visible = true, ...window }: Props) {
  return useWasOpen(visible) && <Window visible={visible} {...window} />;
}

function Window({ children, visible = true, overOthers, ...window }: Props) {
  const isOverOwn = useOwnScreen(visible);
  const isWanted = overOthers ? visible : isOverOwn;
  const [isShown, own] = useTurn(isWanted);
  useBackClose(isWanted, window.onRequestClose as (() => void) | undefined);
  return (
    <Modal {...window} visible={isShown} onDismiss={goOnAfterWindow}>
      <WindowHolder value={own}>
        <SafeAreaView style={{ flex: 1 }}>{children}</SafeAreaView>
      </WindowHolder>
      <ToastLayer />
    </Modal>
  );
}
