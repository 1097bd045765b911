import type { PrescriptionFile } from '../../../types/cart';
import { settings } from '../../../utils/settings';

/**
 * The URL for showing a file. A stored file is loaded from the server, because its local URL is lost when the browser's
 * page closes or the phone empties its cache.
 */
export const addressOf = ({ id, urlS3 }: PrescriptionFile) => urlS3 ?? id;

/** URL of the file's picture, which is an icon for a PDF. */
export const pictureOf = (file: PrescriptionFile) =>
  file.type === 'pdf' ? settings.PDF_ICON_URL : addressOf(file);

export const isRejected = ({ reasons }: PrescriptionFile) => Boolean(reasons?.length);

/** Whether the file is neither on an order nor stored on the server. */
export const isUnsent = ({ from_api, urlS3 }: PrescriptionFile) => !from_api && !urlS3;
