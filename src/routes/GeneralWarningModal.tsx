import { WarningModal } from '../components/dialogs/WarningModal';
import { useAppDispatch, useAppSelector } from '../store';
import { Creators as AppActions } from '../store/app';

/** Shows the general message, which any screen or effect handler sets with `setMessage`. */
export function GeneralWarningModal() {
  const dispatch = useAppDispatch();
  const { openMessage, message, messageSize } = useAppSelector(state => state.app);
  const close = () => dispatch(AppActions.setMessage({ message: '' }));
  if (!openMessage) return null;
  return (
    <WarningModal
      // Each message gets a sheet of its own, because the sheet of the message before may still be closing.
      key={String(message)}
      open
      title="Atenção"
      description={message}
      size={messageSize || '50%'}
      onCancel={close}
      onCancelText="Ok"
      onClose={close}
      closeOnPressMask
      closeOnPressBack
      closeOnDragDown
      dragFromTopOnly
    />
  );
}
