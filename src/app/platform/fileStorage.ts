import { playsOutsideServices } from '@/platform/demoCentre';

export interface FileStorage {
  /** Address from which the file at a storage path can be downloaded; rejects for an unknown path. */
  getDownloadUrl: (path: string) => Promise<string>;
}

const vendorForm: FileStorage = {
  getDownloadUrl: async (path) => {
    const { getDownloadURL, getStorage, ref } = await import('@react-native-firebase/storage');
    return getDownloadURL(ref(getStorage(), path));
  },
};

export const fileStorage: FileStorage = {
  getDownloadUrl: async (path) => {
    const form = playsOutsideServices() ? (await import('./fileStorage.web')).fileStorage : vendorForm;
    return form.getDownloadUrl(path);
  },
};
