import { useRef } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { useBackClose } from '../../../components/dialogs/useBackClose';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { lazily } from '../../../utils/lazily';
import type { ChooserProps } from '../chooser/PlaceChooser';

/** Fetched when it first opens: the home holds a closed chooser from the start. */
const PlaceChooser = lazily(
  async () => (await import('../chooser/PlaceChooser')).PlaceChooser,
  LoadingScreen,
);

export const fetchPlaceChooser = PlaceChooser.load;

type Props = ChooserProps & {
  /** Lies over the screen that draws it while `open`, in place of being a screen itself. */
  modal?: boolean;
  open?: boolean;
};

/** Where to receive or collect: a pick-up point, a saved address or a new one. Writes the delivery choice. */
export function ChooseLocation({ modal = false, open = false, ...props }: Props) {
  const chooser = useRef<{ goBack: () => void }>(null);
  const goBack = () => chooser.current?.goBack();
  useBackClose(!modal, goBack);

  const content = <PlaceChooser {...props} ref={chooser} modal={modal} />;
  if (!modal) return content;
  return (
    <SafeAreaModal
      visible={open}
      animationType="slide"
      accessibilityLabel="Receber pedido"
      onRequestClose={goBack}
    >
      {content}
    </SafeAreaModal>
  );
}
