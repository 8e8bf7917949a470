import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Height divided by width of a remote picture; 0 until it is known, and for good when it cannot be read. */
export const usePictureRatio = (url?: string): number => {
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();

  useEffect(() => {
    if (!url) return undefined;
    let isCurrent = true;
    Image.getSize(
      url,
      (width, height) => isCurrent && width > 0 && setMeasured({ url, ratio: height / width }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return measured && measured.url === url ? measured.ratio : 0;
};
