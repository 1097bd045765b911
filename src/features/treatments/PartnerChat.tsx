import { appTheme } from '../../components/theme';
import { settings } from '../../utils/settings';
import { WppButton } from '../account/shared/WppButton';

/** Height that the floating button covers at the end of a list. */
export const CHAT_HEIGHT = 65;

export const PartnerChat = () => (
  <WppButton
    wppNumber={settings.RESEARCH_PARTNER_WHATSAPP}
    calculateCart={false}
    color={appTheme.lightBlue}
    text="Fale com a Longeva"
  />
);
