import * as ExpoSplashScreen from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps the splash screen until it is told to go. */
  keep: async (): Promise<void> => {
    await ExpoSplashScreen.preventAutoHideAsync();
  },
  hide: async (): Promise<void> => {
    await ExpoSplashScreen.hideAsync();
  },
};
