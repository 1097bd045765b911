/*
 * Fills a fading dialog with a thank-you screen that names the reported product. The parent owns
 * both the open state and the name; the button merely calls back to it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FadeModal } from '../../../components/dialogs/FadeModal';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';

type Props = {
  isOpen: boolean;
  onRequestClose: () => void;
  /**
   * Comes after the dialog's own style, so its values win: the default margin of 15 replaces the 5
   * set there.
   */
  style?: StyleProp<ViewStyle>;
  productName: string;
  /** Called after the button has closed the dialog. */
  eraseProductName?: () => void;
};

/** Thanks the user for reporting a missing product. */
export const ConfirmIncludeItem = ({
  isOpen,
  onRequestClose,
  style = { marginHorizontal: 15 },
  productName,
  eraseProductName,
}: Props) => (
  <FadeModal
    open={isOpen}
    onRequestClose={onRequestClose}
    label="Indicação recebida!"
    style={[{ flex: 0.7, paddingHorizontal: 10, marginHorizontal: 5 }, style]}
  >
    <PresentationScreen
      Image={images.ok}
      title="Indicação recebida!"
      description={[
        `Vamos trabalhar para incluir o [b]${productName}[b] o quanto antes em nosso app!`,
        'Retornaremos para você em breve. Até logo!',
      ]}
      textProps={{ center: true, mt: '10px' }}
      label="Confirmar"
      onPress={() => {
        onRequestClose();
        // Runs for the button alone; a close that comes from the dialog itself calls just
        // `onRequestClose` and leaves the name as it is.
        eraseProductName?.();
      }}
    />
  </FadeModal>
);
