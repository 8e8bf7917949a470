/** The page itself brings the splash screen, so that it shows before any script has loaded. */
export const splashScreen = {
  keep: async () => undefined,
  hide: async () => {
    document.getElementById('splash')?.remove();
  },
};
