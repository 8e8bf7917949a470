import { Image } from 'expo-image';

export const imageCache = {
  /** Loads pictures ahead of the screens that show them. */
  preload: (addresses: string[]): void => {
    if (addresses.length > 0) void Image.prefetch(addresses).catch(() => false);
  },
};
