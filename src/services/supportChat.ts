import { getItem } from '../platform/keyValueStore';
import { openAddress } from '../platform/openAddress';

/** Opens the marketplace's support chat on WhatsApp. The home stores its number. */
export const openSupportChat = async () =>
  openAddress(`whatsapp://send?phone=${(await getItem('@Saluvia: whatsapp_number')) ?? ''}`);
