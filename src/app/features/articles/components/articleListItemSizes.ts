export const ARTICLE_LIST_ITEM_IMAGE_WIDTH = 125;

/** Height of an article's picture to its width, in all lists and on all cards. */
export const ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO = 0.523287671;

export const ARTICLE_LIST_ITEM_HEIGHT = ARTICLE_LIST_ITEM_IMAGE_WIDTH * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO;

export const ARTICLE_LIST_ITEM_SEPARATOR_HEIGHT = 20;
