import type { CategoryTermDTO } from '@/features/content/services/contentSiteRecords';
import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords, readText } from '@/services/outsideData';
import type { Category } from '@/store/data/storeRecords';

import { flattenCategories } from './flattenCategories';
import { lumoAPI } from './lumoAPI';
import type { StoreCategoryDTO } from './storeRecords';

const mapFetchStoreCategoriesResponse = (row: StoreCategoryDTO): Category => ({
  id: readText(row.category_id) ?? '',
  name: readText(row.category_name) ?? '',
  // Anything but a text is no link to a parent.
  parentCategoryId: typeof row.category_parent === 'string' && row.category_parent ? row.category_parent : undefined,
  subCategories: [],
});

/** A term of the content site, also as it stands inside articles and events. */
export const mapFetchArticleCategoriesResponse = (term: CategoryTermDTO): Category => ({
  id: readText(term.term_id) ?? '',
  name: readText(term.name) ?? '',
  subCategories: [],
});

export const mapFetchWordPressDealCategoriesResponse = mapFetchArticleCategoriesResponse;

const fetchStoreCategories = () =>
  mapData(lumoAPI.fetchCategories(), (rows) => flattenCategories(mapRecords(rows, mapFetchStoreCategoriesResponse)));

const fetchTerms = (fetchCategories: () => Promise<APIResponse<CategoryTermDTO[]>>) => () =>
  mapData(fetchCategories(), (terms) => mapRecords(terms, mapFetchArticleCategoriesResponse));

/** The categories by which lists can be filtered. */
export const categoriesService = {
  fetchStoreCategories,
  /** Deals are filtered by the categories of their stores. */
  fetchVantorHubDealCategories: fetchStoreCategories,
  fetchLifestyleCategories: fetchTerms(wordPressAPI.fetchLifestyleCategories),
  fetchFashionCategories: fetchTerms(wordPressAPI.fetchFashionCategories),
  fetchEventCategories: fetchTerms(wordPressAPI.fetchEventCategories),
  fetchWordPressDealCategories: fetchTerms(wordPressAPI.fetchDealCategories),
};
