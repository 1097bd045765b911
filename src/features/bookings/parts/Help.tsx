/*
 * Shows a help dialog with two buttons, one for a WhatsApp chat with the support and one for the
 * page on how the booking works. It keeps no state: the caller sets `visible` and has to clear it
 * in `onRequestClose`, which both the header's back button and the modal call.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';

type Props = {
  /** The support's WhatsApp number, without the country code. */
  wpp?: string;
  /** The page that explains how the booking works. */
  link?: string;
  visible: boolean;
  onRequestClose: () => void;
  /** The text of the button that opens `link`. */
  howText: string;
};

/**
 * The empty defaults let a caller render the dialog before it has any contact data. The country
 * code 55 is put in front of `wpp` here, so a number that already had it would carry it twice.
 */
export const Help = ({ wpp = '', link = '', visible, onRequestClose, howText }: Props) => (
  <SafeAreaModal
    visible={visible}
    animationType="slide"
    accessibilityLabel="Ajuda Saluvia"
    onRequestClose={onRequestClose}
  >
    <AppHeader modal back leftFunc={onRequestClose} customText="Ajuda Saluvia" customTextCenter />
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
      <PresentationScreen
        Image={images.assistance}
        title="Central de Ajuda Saluvia"
        description="Estamos sempre dispostos a tirar suas dúvidas! Como podemos te ajudar?"
        textProps={{ center: true }}
        label="Quero falar com suporte da saluvia"
        onPress={() => openAddress(`whatsapp://send?phone=55${wpp}`)}
      >
        <GradientButton text={howText} onPress={() => openAddress(link)} />
      </PresentationScreen>
    </ScrollView>
  </SafeAreaModal>
);
