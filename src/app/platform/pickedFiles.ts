import { File, Paths } from 'expo-file-system';

export const pickedFiles = {
  /** Deletes the app's own copy of a photograph or file. What the visitor chose stays where it lies. */
  forget: (uri: string): void => {
    if (!uri.startsWith(Paths.cache.uri)) return;
    try {
      new File(uri).delete();
    } catch {
      // The system may have cleared it away before.
    }
  },
};
