import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

/** How the phone makes sure that it is its owner who holds it: by finger, face or the code of the lock screen. */
export const biometrics = {
  isAvailable: async (): Promise<boolean> => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE,
  /** Asks for it; false when it was refused or left. */
  ask: async (message: string, cancelLabel?: string): Promise<boolean> =>
    (await authenticateAsync({ promptMessage: message, cancelLabel })).success,
};
