import type { CategoryTermDTO } from '@/features/content/services/contentSiteRecords';
import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import type { Category } from '@/store/data/storeRecords';

import { flattenCategories } from './flattenCategories';
import { lumoAPI } from './lumoAPI';
import type { StoreCategoryDTO } from './storeRecords';

const mapFetchStoreCategoriesResponse = (row: StoreCategoryDTO): Category => ({
  id: row.category_id,
  name: row.category_name,
  // Anything but a text is no link to a parent.
  parentCategoryId: typeof row.category_parent === 'string' && row.category_parent ? row.category_parent : undefined,
  subCategories: [],
});

/** A term of the content site, also as it stands inside articles and events. */
export const mapFetchArticleCategoriesResponse = (term: CategoryTermDTO): Category => ({
  id: String(term.term_id ?? ''),
  name: term.name,
  subCategories: [],
});

export const mapFetchWordPressDealCategoriesResponse = mapFetchArticleCategoriesResponse;

const fetchStoreCategories = () =>
  mapData(lumoAPI.fetchCategories(), (rows) => flattenCategories(rows.map(mapFetchStoreCategoriesResponse)));

const fetchTerms = (fetchCategories: () => Promise<APIResponse<CategoryTermDTO[]>>) => () =>
  mapData(fetchCategories(), (terms) => terms.map(mapFetchArticleCategoriesResponse));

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
