import type { PrescriptionFile } from '../../../types/cart';
import { settings } from '../../../utils/settings';

/**
 * Where a file can be seen. A stored one is shown from its store: the address under which a browser picked it dies
 * with the page, and a phone may have emptied its cache.
 */
export const addressOf = ({ id, urlS3 }: PrescriptionFile) => urlS3 ?? id;

/** The file itself, or the sign for a PDF. */
export const pictureOf = (file: PrescriptionFile) =>
  file.type === 'pdf' ? settings.PDF_ICON_URL : addressOf(file);

export const isRejected = ({ reasons }: PrescriptionFile) => Boolean(reasons?.length);

/** Neither on an order nor stored. */
export const isUnsent = ({ from_api, urlS3 }: PrescriptionFile) => !from_api && !urlS3;
