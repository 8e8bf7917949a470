import { createLookupHook } from '@/components/image/createLookupHook';
import { imageCache } from '@/platform/imageCache';

const useRatio = createLookupHook(async (address) => {
  const { width, height } = await imageCache.measure(address);
  return width > 0 ? height / width : 0;
});

/** Height divided by width of a remote picture; 0 until it is known, and for good when it cannot be read. */
export const usePictureRatio = (address?: string): number => useRatio(address) ?? 0;
