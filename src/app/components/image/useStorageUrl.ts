import { useEffect, useState } from 'react';

import { fileStorage } from '@/platform/fileStorage';

/** Download address of a picture that the configuration names by its storage path; nothing until it is known. */
export const useStorageUrl = (path?: string): string | undefined => {
  const [found, setFound] = useState<{ path: string; url: string }>();

  useEffect(() => {
    if (!path) return undefined;
    let isCurrent = true;
    fileStorage.getDownloadUrl(path).then(
      (url) => isCurrent && setFound({ path, url }),
      // Without its picture a section shows what else it has.
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [path]);

  return found && found.path === path ? found.url : undefined;
};
