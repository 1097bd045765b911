import { Asset } from 'expo-asset';

/**
 * Makes the camera library's decoder load its file from this application instead of another server. It is loaded by
 * `import()`, as in the library, so that it doesn't slow every start.
 */
export async function prepareDecoder() {
  const { prepareZXingModule } = await import('barcode-detector');
  const decoder = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri;
  prepareZXingModule({
    overrides: {
      locateFile: (path: string, folder: string) => (path.endsWith('.wasm') ? decoder : folder + path),
    },
  });
}
