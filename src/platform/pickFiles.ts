import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { keepPicked } from './files';
import { askPermission } from './permissions';
import { choosePhotoSource } from './photoSource';
import { openSheet } from './windows';

export type PickedFile = { address: string; name: string };

/** Returns the PDF files that the user picks; an empty list when they cancel. */
export async function pickPdfs(): Promise<PickedFile[]> {
  const { assets } = await openSheet(() =>
    getDocumentAsync({ type: 'application/pdf', multiple: true, base64: false }),
  );
  return Promise.all((assets ?? []).map(async ({ uri, name }) => ({ address: await keepPicked(uri), name })));
}

const LONGEST_SIDE = 1300;

async function takePhoto() {
  const source = await choosePhotoSource();
  if (!source) return undefined;
  // An iPhone's camera doesn't ask for the permission by itself.
  if (source === 'camera') await askPermission('camera');
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  return (await openSheet(() => launch({ mediaTypes: ['images'], quality: 1 }))).assets?.[0];
}

/** The size that brings the longer side to the given length; undefined for a photo that is small enough. */
const within = (side: number, { width, height }: { width: number; height: number }) =>
  Math.max(width, height) > side ? (width > height ? { width: side } : { height: side }) : undefined;

/** Returns the address of a photo that the user takes or chooses; undefined when they cancel. */
export async function pickPhoto(): Promise<string | undefined> {
  const photo = await takePhoto();
  if (!photo) return undefined;
  // Always converted to JPEG, because the services expect nothing else.
  const { uri } = await save(photo.uri, within(LONGEST_SIDE, photo));
  return keepPicked(uri);
}

/** Returns a photo for a profile as a data address; undefined when the user cancels. */
export async function pickProfilePhoto(): Promise<string | undefined> {
  const photo = await takePhoto();
  if (!photo) return undefined;
  const { base64 } = await save(photo.uri, within(200, photo), { base64: true, compress: 0.85 });
  return base64 && `data:image/jpeg;base64,${base64}`;
}

async function save(
  address: string,
  size?: { width?: number; height?: number },
  { base64 = false, compress = 1 } = {},
) {
  const context = ImageManipulator.manipulate(address);
  const picture = await (size ? context.resize(size) : context).renderAsync();
  return picture.saveAsync({ format: SaveFormat.JPEG, compress, base64 });
}

/** The photo in the given width, as bare base64. */
export const photoAsBase64 = async (address: string, width: number) =>
  (await save(address, { width }, { base64: true })).base64 ?? '';
