import { builtInTheme } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

/** An empty field says as little as a missing one, and so does an empty entry of a list. */
const dropNulls = (_key: string, value: unknown): unknown =>
  Array.isArray(value) ? value.filter((entry) => entry !== undefined) : (value ?? undefined);

const listOf = <Entry>(value: Entry[] | undefined): Entry[] => (Array.isArray(value) ? value : []);

/**
 * The document is written by hand. The lists and colours on which the app or a whole tab stands are made sound here;
 * what is wrong within a single section takes only that section away.
 */
export const readConfiguration = (text: string): RemoteConfiguration => {
  const document: unknown = JSON.parse(text, dropNulls);
  if (typeof document !== 'object' || document === null) throw new Error('The configuration is no document');

  const { tabs, main_menu: mainMenu, theme, walkthrough, ...rest } = document as RemoteConfiguration;
  return {
    ...rest,
    tabs: listOf(tabs)
      .map((tab) => ({ ...tab, id: String(tab.id) }))
      // No navigator takes two routes of one name.
      .filter(({ id }, index, all) => all.findIndex((tab) => tab.id === id) === index),
    main_menu: listOf(mainMenu),
    theme: theme && { ...builtInTheme, ...theme },
    walkthrough: walkthrough && { ...walkthrough, pages: listOf(walkthrough.pages) },
  };
};
