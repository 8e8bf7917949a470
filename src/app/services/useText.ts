import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** Lists and maps stand between the texts; they have readers of their own. */
const textOf = (translations: Record<string, unknown> | undefined, key: string): string => {
  const text = translations?.[key];
  return typeof text === 'string' ? text : '';
};

/** The centre's text for a key, for tasks; empty when the configuration has none. */
export const getText = (state: RootState, key: string): string =>
  textOf(ConfigSelectors.translationsConfig(state), key);

/** Gives a component the function from key to text. */
export const useText = (): ((key: string) => string) => {
  const translations = useAppSelector(ConfigSelectors.translationsConfig);
  return (key) => textOf(translations, key);
};
