import type { PhotoSource } from './photoSource';

/** The browser's own chooser offers the camera too, and opens only within the person's tap. */
export const choosePhotoSource = async (): Promise<PhotoSource | undefined> => 'library';
