/** The two collections of articles. */
export const ArticleTypes = {
  LIFESTYLE: 'LIFESTYLE',
  FASHION: 'FASHION',
} as const;

export type ArticleType = (typeof ArticleTypes)[keyof typeof ArticleTypes];

/** Page size of the paged content lists; lists draw as many rows at first. */
export const CONTENT_LIST_RESULTS_PER_PAGE = 20;

/** Items in a section of the home tab and in a channel's card list. */
export const MAIN_TAB_CONTENT_RESULTS_LIMIT = 10;

/** Stores shown by the global search. */
export const GLOBAL_SEARCH_RESULTS_LIMIT = 20;

/** Products shown by the global search. */
export const PRODUCTS_RESULTS_LIMIT = 4;

/** Stands before the phone prefix in labels, so that the plus sign stays in front. */
export const LTR_MARKER_CHAR = '\u200E';
