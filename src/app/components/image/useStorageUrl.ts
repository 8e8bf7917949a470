import { createLookupHook } from '@/components/image/createLookupHook';
import { fileStorage } from '@/platform/fileStorage';

/** Download address of a picture that the configuration names by its storage path. */
export const useStorageUrl = createLookupHook((path) => fileStorage.getDownloadUrl(path));
