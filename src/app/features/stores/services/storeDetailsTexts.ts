import { dayjs, TIME_24H_1_FORMAT } from '@/services/dates';
import { sanitizeHTMLEncodedText } from '@/services/texts';
import type { StoreCategoryEntry } from '@/store/data/storeRecords';

import type { StoreDetails } from './storeRecords';

/** A description of this length and more is cut until the visitor wants to read on. */
const longestDescription = 120;

/** Categories and their subcategories, each once. */
export const getStoreTags = (categories: StoreCategoryEntry[] = []): string[] => [
  ...new Set(categories.flatMap(({ category, subCategory = [] }) => [category, ...subCategory]).filter(Boolean)),
];

/** The hour alone counts: "22:30" gives "22:00". */
export const getFullHour = (time?: string): string => {
  const hour = time ? dayjs(time, 'HH') : undefined;
  return hour?.isValid() ? hour.format(TIME_24H_1_FORMAT) : '';
};

export const getStoreDescription = (description: string | undefined, isExpanded: boolean): string => {
  const text = sanitizeHTMLEncodedText(description ?? '');
  return isExpanded || text.length < longestDescription ? text : `${text.slice(0, longestDescription)}...`;
};

/** The picture that the store chose for the head of its page. */
export const findFeaturedImage = ({ urlList }: Pick<StoreDetails, 'urlList'>): string | undefined =>
  urlList?.find(({ description }) => description === 'Image_Store_Featured')?.url || undefined;
