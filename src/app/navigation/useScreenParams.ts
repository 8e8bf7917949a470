import { useRoute } from '@react-navigation/native';

/** What the screen was opened with, typed by the function that opens it. */
export const useScreenParams = <Opener extends (params?: any) => void>(): NonNullable<Parameters<Opener>[0]> =>
  useRoute().params ?? {};
