import { getItem } from '../platform/keyValueStore';
import { openAddress } from '../platform/openAddress';

/** The marketplace's support chat; the home keeps its number. */
export const openSupportChat = async () =>
  openAddress(`whatsapp://send?phone=${(await getItem('@Saluvia: whatsapp_number')) ?? ''}`);
