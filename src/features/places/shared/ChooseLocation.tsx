import { useRef } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { useBackClose } from '../../../components/dialogs/useBackClose';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { lazily } from '../../../utils/lazily';
import type { ChooserProps } from '../chooser/PlaceChooser';

/** Loaded when it first opens, because the home includes a closed chooser from the start. */
const PlaceChooser = lazily(
  async () => (await import('../chooser/PlaceChooser')).PlaceChooser,
  LoadingScreen,
);

export const fetchPlaceChooser = PlaceChooser.load;

type Props = ChooserProps & {
  /** Shows the chooser as a modal while `open`, instead of as a screen. */
  modal?: boolean;
  open?: boolean;
};

/** Lets the user choose the delivery place: a pick-up point, a saved address or a new one. Stores the choice. */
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
