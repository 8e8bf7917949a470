export const imageCache = {
  preload: (addresses: string[]): void => {
    addresses.forEach((address) => {
      const image = new window.Image();
      image.fetchPriority = 'high';
      image.src = address;
    });
  },
};
