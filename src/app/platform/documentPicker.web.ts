import { getDocumentAsync } from 'expo-document-picker';

import type { PickedDocument } from './documentPicker';

export const documentPicker = {
  /** The address is good for as long as the page is open, so there is nothing to copy. */
  pick: async (): Promise<PickedDocument | undefined> => {
    const result = await getDocumentAsync({ type: '*/*', multiple: false, base64: false });
    const [document] = result.assets ?? [];
    return document && { uri: document.uri, type: document.mimeType || undefined };
  },
};
