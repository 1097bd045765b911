import { Asset } from 'expo-asset';

/**
 * The camera library's decoder would fetch its file from elsewhere. Loaded by `import()` as the library does it:
 * otherwise the decoder would come with every start.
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
