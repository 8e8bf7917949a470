import { Asset } from 'expo-asset';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';

let preparation: Promise<void> | undefined;

/** The browser reads codes with a WebAssembly file that comes with the app; by default it would be fetched from abroad. */
export const prepareCodeReading = (): Promise<void> => {
  preparation ??= import('barcode-detector')
    .then(({ prepareZXingModule }) => {
      const { uri } = Asset.fromModule(readerFile);
      prepareZXingModule({ overrides: { locateFile: () => uri } });
    })
    .catch((error: unknown) => {
      // The next camera tries again.
      preparation = undefined;
      throw error;
    });
  return preparation;
};
