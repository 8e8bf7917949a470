import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';

export interface PickedDocument {
  /** Where the file itself is. */
  uri: string;
  /** Where its copy in the app's caches folder is, when it could be copied. */
  copyUri?: string;
  type?: string;
}

const copyToCaches = async (uri: string, name: string): Promise<string | undefined> => {
  try {
    const folder = new Directory(Paths.cache, 'picked', String(Date.now()));
    folder.create({ intermediates: true });
    const copy = new File(folder, name);
    await new File(uri).copy(copy);
    return copy.uri;
  } catch {
    return undefined;
  }
};

export const documentPicker = {
  /** Lets the visitor choose one file of any type; nothing when they leave without one. */
  pick: async (): Promise<PickedDocument | undefined> => {
    // The picker's own copying would lose the whole pick when the copy fails.
    const result = await getDocumentAsync({ type: '*/*', multiple: false, copyToCacheDirectory: false });
    const [document] = result.assets ?? [];
    return (
      document && {
        uri: document.uri,
        copyUri: await copyToCaches(document.uri, document.name),
        type: document.mimeType,
      }
    );
  },
};
