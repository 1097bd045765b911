import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

// The camera library's decoder would fetch this file from elsewhere.
const decoder = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri;
prepareZXingModule({
  overrides: {
    locateFile: (path: string, folder: string) => (path.endsWith('.wasm') ? decoder : folder + path),
  },
});
