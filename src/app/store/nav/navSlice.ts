/*
 * Keeps the addresses of configured pictures and header logos, the main logo's ratio and the
 * walkthrough flag. Each creator carries one value as its payload, and the table at the end pairs
 * each action type with the single field that takes it. An image setter therefore receives the
 * complete map, not one more entry for it.
 */
import { NavTypes } from '@/store/nav/navTypes';
import { sliceReducer } from '@/store/sliceReducer';

/** Id of a configured item to the download address of its picture. */
export type ImageAddresses = Record<string, string>;

interface NavState {
  /**
   * Empty until the pictures are set; an id without an entry reads as undefined, so a reader needs
   * a fallback.
   */
  tabImages: ImageAddresses;
  walkthroughPageImages: ImageAddresses;
  mainHeaderLogoUrl?: string;
  horizontalHeaderLogoUrl?: string;
  /** Width divided by height. */
  mainHeaderLogoRatio: number;
  moreListImages: ImageAddresses;
  /** Whether the walkthrough of the first start has been left; unset until start-up restores it. */
  isWalkthroughShown?: boolean;
}

type Root = { nav: NavState };

export const NavActions = {
  setTabImages: (images: ImageAddresses) => ({ type: NavTypes.SET_TAB_IMAGES, payload: images }),
  setWalkthroughPageImages: (images: ImageAddresses) => ({
    type: NavTypes.SET_WALKTHROUGH_PAGES_IMAGES,
    payload: images,
  }),
  setMainHeaderLogoUrl: (url: string) => ({ type: NavTypes.SET_MAIN_HEADER_LOGO_URL, payload: url }),
  setHorizontalHeaderLogoUrl: (url: string) => ({ type: NavTypes.SET_HORIZONTAL_HEADER_LOGO_URL, payload: url }),
  setMainHeaderLogoRatio: (ratio: number) => ({ type: NavTypes.SET_MAIN_HEADER_LOGO_RATIO, payload: ratio }),
  setMoreListImages: (images: ImageAddresses) => ({ type: NavTypes.SET_MORE_LIST_IMAGES, payload: images }),
  // Takes a plain boolean, while the field can also be undefined. A reader that must wait for
  // start-up has to compare with undefined, because a truth test treats "not restored yet" and
  // false alike.
  setWalkthroughShownState: (isShown: boolean) => ({
    type: NavTypes.HYDRATE_WALKTHROUGH_SHOWN_STATE,
    payload: isShown,
  }),
};

export const NavSelectors = {
  state: (state: Root) => state.nav,
  tabImages: (state: Root) => state.nav.tabImages,
  walkthroughPageImages: (state: Root) => state.nav.walkthroughPageImages,
  mainHeaderLogoUrl: (state: Root) => state.nav.mainHeaderLogoUrl,
  horizontalHeaderLogoUrl: (state: Root) => state.nav.horizontalHeaderLogoUrl,
  mainHeaderLogoRatio: (state: Root) => state.nav.mainHeaderLogoRatio,
  moreListImages: (state: Root) => state.nav.moreListImages,
  isWalkthroughShown: (state: Root) => state.nav.isWalkthroughShown,
};

/**
 * The ratio starts at 1, which treats the logo as square until the real one is known: a logo 300
 * wide and 120 high has 2.5, so at height 40 its width goes from 40 to 100.
 */
const initialState: NavState = {
  tabImages: {},
  walkthroughPageImages: {},
  mainHeaderLogoUrl: undefined,
  horizontalHeaderLogoUrl: undefined,
  mainHeaderLogoRatio: 1,
  moreListImages: {},
  isWalkthroughShown: undefined,
};

export default sliceReducer<NavState, typeof NavActions>(initialState, {
  [NavTypes.SET_TAB_IMAGES]: 'tabImages',
  [NavTypes.SET_WALKTHROUGH_PAGES_IMAGES]: 'walkthroughPageImages',
  [NavTypes.SET_MAIN_HEADER_LOGO_URL]: 'mainHeaderLogoUrl',
  [NavTypes.SET_HORIZONTAL_HEADER_LOGO_URL]: 'horizontalHeaderLogoUrl',
  [NavTypes.SET_MAIN_HEADER_LOGO_RATIO]: 'mainHeaderLogoRatio',
  [NavTypes.SET_MORE_LIST_IMAGES]: 'moreListImages',
  [NavTypes.HYDRATE_WALKTHROUGH_SHOWN_STATE]: 'isWalkthroughShown',
});
