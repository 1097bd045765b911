/*
 * Shows a dialog whose one button opens the partner application's store page, the App Store on iOS
 * and the Play Store on other platforms. It passes no close handler and keeps no state, so it
 * disappears only when the parent sets `open` to false or stops rendering it.
 */
import { Platform } from 'react-native';
import { InfoModal } from '../../../components/dialogs/InfoModal';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { openAddress } from '../../../platform/openAddress';
import { settings } from '../../../utils/settings';

const openPartnerApp = () =>
  openAddress(Platform.OS === 'ios' ? settings.PARTNER_APP_STORE_URL : settings.PARTNER_PLAY_STORE_URL);

/** Tells members of the partner cooperative to sign in again from its application. It can't be closed. */
export const VitacoopModal = ({ open }: { open: boolean }) => (
  <InfoModal
    open={open}
    icon={images.clockVitacoop}
    title="Por favor, refaça seu login!"
    message="Faz um tempo que validamos sua conta, para sua segurança, é importante que você acesse novamente o app da Vitacoop e entre em nosso app novamente!"
    mainButtonColor={appTheme.greenVitacoop}
    mainButtonText="Entrar pelo app Vitacoop"
    mainButtonOnPress={openPartnerApp}
    noUnderlineButton
  />
);
