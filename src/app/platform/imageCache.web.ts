/**
 * Loads pictures through image elements that are not put on the page; measuring waits until the
 * picture is decoded and rejects when that fails.
 */
const load = (address: string): HTMLImageElement => {
  const image = new window.Image();
  image.fetchPriority = 'high';
  image.src = address;
  return image;
};

export const imageCache = {
  preload: (addresses: string[]): void => addresses.forEach(load),
  measure: async (address: string): Promise<{ width: number; height: number }> => {
    const image = load(address);
    await image.decode();
    return { width: image.naturalWidth, height: image.naturalHeight };
  },
};
