import { Image } from 'expo-image';

export const imageCache = {
  /** Loads pictures ahead of the screens that show them. */
  preload: (addresses: string[]): void => {
    if (addresses.length > 0) void Image.prefetch(addresses).catch(() => false);
  },
  /** Size in pixels; the picture is then at hand for the view that draws it. */
  measure: async (address: string): Promise<{ width: number; height: number }> => {
    const picture = await Image.loadAsync(address);
    const { width, height } = picture;
    picture.release();
    return { width, height };
  },
};
