/*
 * Hands each call to AsyncStorage; a key that was never set reads as null.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts that survive restarts. Nothing secret belongs here. */
export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  // Looks at the keys of the whole store, not at particular ones.
  isEmpty: async (): Promise<boolean> => (await AsyncStorage.getAllKeys()).length === 0,
};
