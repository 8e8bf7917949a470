import { builtInTheme } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

/** Without its sign a colour is none, and what it should tint turns black. */
const hexDigits = /^([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;

/**
 * An empty field says as little as a missing one, and so does an empty entry of a list. Colours of hex digits get the sign
 * that was forgotten.
 */
const tidy = (key: string, value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((entry) => entry !== undefined);
  if (typeof value === 'string' && key.endsWith('color') && hexDigits.test(value)) return `#${value}`;
  return value ?? undefined;
};

const listOf = <Entry>(value: Entry[] | undefined): Entry[] => (Array.isArray(value) ? value : []);

/**
 * The document is written by hand. The lists and colours on which the app or a whole tab stands are made sound here;
 * what is wrong within a single section takes only that section away.
 */
export const readConfiguration = (text: string): RemoteConfiguration => {
  const document: unknown = JSON.parse(text, tidy);
  if (typeof document !== 'object' || document === null) throw new Error('The configuration is no document');

  const {
    tabs,
    main_menu: mainMenu,
    theme,
    walkthrough,
    startup_web_view: startupPage,
    scan_receipts: scanReceipts,
    ...rest
  } = document as RemoteConfiguration;
  const tabIds = listOf(tabs).map(({ id }) => String(id));
  /** Its place serves a tab without an id as one, unless another tab has it. */
  const findFreeId = (place: number): string =>
    tabIds.includes(String(place)) ? findFreeId(place + tabIds.length) : String(place);
  return {
    ...rest,
    tabs: listOf(tabs)
      .map((tab, index) => ({ ...tab, id: String(tab.id ?? findFreeId(index + 1)) }))
      // No navigator takes two routes of one name.
      .filter(({ id }, index, all) => all.findIndex((tab) => tab.id === id) === index),
    main_menu: listOf(mainMenu),
    theme: theme && { ...builtInTheme, ...theme },
    walkthrough: walkthrough && { ...walkthrough, pages: listOf(walkthrough.pages) },
    // It covers the whole app at a start, so there must be something to show.
    startup_web_view: /^https?:\/\/./i.test(startupPage?.url ?? '') ? startupPage : undefined,
    scan_receipts: scanReceipts && { ...scanReceipts, campaigns: listOf(scanReceipts.campaigns) },
  };
};
