import { Modal, type ModalProps, Platform } from 'react-native';
import { type Edges, SafeAreaView } from 'react-native-safe-area-context';
import { restoreFocus } from '../../platform/screenTitle';
import { ToastLayer } from '../../platform/toastLayer';
import { useBackClose } from './useBackClose';
import { useOwnScreen } from './useOwnScreen';
import { useTurn, WindowHolder } from './useTurn';
import { useWasOpen } from './useWasOpen';

/** Without `onDismiss`, which Android never calls. */
type Props = Omit<ModalProps, 'onDismiss'> & {
  /** Keeps the window open over other screens, too, not only over its own. */
  overOthers?: boolean;
  /** The colour of the whole window, also behind the phone's bars. */
  background?: string;
  /** The edges where the content keeps clear of notches and bars; all by default. */
  edges?: Edges;
};

/** The toolkit's modal window with its content clear of notches and system bars. */
export function SafeAreaModal({ visible = true, ...window }: Props) {
  return useWasOpen(visible) && <Window visible={visible} {...window} />;
}

function Window({ children, visible = true, overOthers, background, edges, ...window }: Props) {
  const isOverOwn = useOwnScreen(visible);
  const isWanted = overOthers ? visible : isOverOwn;
  const [isShown, own] = useTurn(isWanted);
  useBackClose(isWanted, window.onRequestClose as (() => void) | undefined);
  // A page may close with two nested windows. An iPhone closes the outer one only if the inner one has no animation.
  const isPlain = Platform.OS === 'ios' && own.holder;
  return (
    <Modal
      {...window}
      animationType={isPlain ? 'none' : window.animationType}
      visible={isShown}
      onDismiss={restoreFocus}
    >
      <WindowHolder value={own}>
        <SafeAreaView edges={edges} style={{ flex: 1, backgroundColor: background }}>
          {children}
        </SafeAreaView>
      </WindowHolder>
      <ToastLayer />
    </Modal>
  );
}
