import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { keepPicked } from './files';
import { choosePhotoSource } from './photoSource';

export type PickedFile = { address: string; name: string };

/** PDF files that the person picks; none when they change their mind. */
export async function pickPdfs(): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', multiple: true, base64: false });
  return Promise.all((assets ?? []).map(async ({ uri, name }) => ({ address: await keepPicked(uri), name })));
}

const LONGEST_SIDE = 1300;

/** The address of a photo that the person takes or chooses; nothing when they change their mind. */
export async function pickPhoto(): Promise<string | undefined> {
  const source = await choosePhotoSource();
  if (!source) return undefined;
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const photo = (await launch({ mediaTypes: ['images'], quality: 1 })).assets?.[0];
  if (!photo) return undefined;
  const isWide = photo.width > photo.height;
  const isLarge = Math.max(photo.width, photo.height) > LONGEST_SIDE;
  // Always saved anew: the services take every photo for a JPEG, whatever was picked.
  const { uri } = await save(
    photo.uri,
    isLarge ? (isWide ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE }) : undefined,
  );
  return keepPicked(uri);
}

async function save(address: string, size?: { width?: number; height?: number }, base64 = false) {
  const context = ImageManipulator.manipulate(address);
  const picture = await (size ? context.resize(size) : context).renderAsync();
  return picture.saveAsync({ format: SaveFormat.JPEG, compress: 1, base64 });
}

/** The photo in the given width, as bare base64. */
export const photoAsBase64 = async (address: string, width: number) =>
  (await save(address, { width }, true)).base64 ?? '';
