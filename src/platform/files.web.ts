/** A picked file has a "blob:" or "data:" address, which the browser fetches from itself. */
const read = async (address: string) => (await fetch(address)).blob();

export async function readBase64(address: string): Promise<string> {
  const blob = await read(address);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}

/** In bytes. */
export const fileSize = async (address: string): Promise<number> => (await read(address)).size;

/** A browser keeps picked files only as long as the page. */
export const keepPicked = async (address: string): Promise<string> => address;
export const forgetPicked = async (): Promise<void> => undefined;
