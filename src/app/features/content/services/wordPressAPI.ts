/*
 * Builds the calls that read from the content site, all of them GET. They are made by one `call`,
 * which binds them to a shared axios client and to the lookup of the site's service. A call is
 * described by its endpoint and, where needed, by functions that turn its arguments into the query
 * or into the values for the path. Lists with the same filters, and details found by an id, share
 * small builders, so a change in a builder reaches several endpoints at once.
 */
import axios from 'axios';

import { callsOf } from '@/services/runCall';
import { getWordPressAPIService } from '@/services/serviceRegistry';

import type {
  CategoryTermDTO,
  ContentPostDTO,
  HeroImageDTO,
  ParkingQRCodesDTO,
  ShoppingInfoDTO,
  ShoppingServiceDTO,
  WordPressBannerDTO,
} from './contentSiteRecords';

/** What a paged list is asked for; an absent field is not sent. */
export interface ContentListFilters {
  /**
   * Sent as `per_page`. `takePage` compares the length of page 1 with
   * CONTENT_LIST_RESULTS_PER_PAGE, so a paged list must ask for exactly that number; with a
   * smaller one it would end after its first page.
   */
  resultsPerPage?: number | null;
  /** From 1 */
  page?: number | null;
  /**
   * Sent as one text: ['3', '7'] becomes "3,7". An empty list counts as no filter and is left out.
   */
  categories?: string[] | null;
  /**
   * Sent under the name `s`.
   */
  search?: string | null;
  /** The channel's id for the kind of content, as the configuration gives it. */
  exclusiveChannel?: string | number | null;
}

const call = callsOf({ http: axios.create(), getService: getWordPressAPIService });

/**
 * The default lets a list be fetched without an argument. `exclusiveChannel` is not passed on
 * here, so it has no effect on the deals, which use this function directly.
 */
const _fetchWordPressDealsFilters = ({ resultsPerPage, page, categories, search }: ContentListFilters = {}) => ({
  per_page: resultsPerPage,
  page,
  categories: categories?.length ? categories.join(',') : undefined,
  s: search,
});

/**
 * The filters of the deals with the channel added, so a filter added there reaches the articles
 * and events too.
 */
const _fetchArticlesFilters = (filters: ContentListFilters = {}) => ({
  ..._fetchWordPressDealsFilters(filters),
  exclusive: filters.exclusiveChannel,
});

/** Banners are large posts of which three fields count. */
const _fetchBannerDetailsFilters = () => ({ _fields: 'id,banner_image_mobile,banner_button_link' });

/** Some ids come from links, so they may not reach beyond their place in the path. */
const byId = (id: string | number) => ({ id: encodeURIComponent(id) });

/**
 * For lists that take a channel; the deals have a call of their own below because their query has
 * none.
 */
const _fetchArticles = (endpoint: string) =>
  call<[filters?: ContentListFilters], ContentPostDTO[]>({ endpoint, method: 'GET', query: _fetchArticlesFilters });

const _fetchArticleCategories = (endpoint: string) => call<[], CategoryTermDTO[]>({ endpoint, method: 'GET' });

/**
 * The id goes through `byId`: "a/b" becomes "a%2Fb" and stays one segment of the path.
 */
const _fetchArticleDetails = (endpoint: string) =>
  call<[id: string | number], ContentPostDTO>({ endpoint, method: 'GET', path: byId });

/** The centre's content site. Everything on it is public, and nothing can be written. */
export const wordPressAPI = {
  fetchHeroImages: call<[], HeroImageDTO[]>({ endpoint: 'fetch_hero_images', method: 'GET' }),
  fetchShoppingInfo: call<[], ShoppingInfoDTO>({ endpoint: 'fetch_shopping_info', method: 'GET' }),

  fetchLifestyleArticles: _fetchArticles('fetch_lifestyle_articles'),
  fetchLifestyleCategories: _fetchArticleCategories('fetch_lifestyle_categories'),
  fetchLifestyleArticleDetails: _fetchArticleDetails('fetch_lifestyle_article_details'),
  fetchFashionArticles: _fetchArticles('fetch_fashion_articles'),
  fetchFashionCategories: _fetchArticleCategories('fetch_fashion_categories'),
  fetchFashionArticleDetails: _fetchArticleDetails('fetch_fashion_article_details'),

  fetchShoppingServices: call<[], ShoppingServiceDTO[]>({ endpoint: 'fetch_shopping_services', method: 'GET' }),
  fetchShoppingServiceDetails: call<[id: string | number], ShoppingServiceDTO>({
    endpoint: 'fetch_shopping_service_details',
    method: 'GET',
    path: byId,
  }),

  fetchMovies: call<[], ContentPostDTO[]>({ endpoint: 'fetch_movies', method: 'GET' }),
  fetchMovieDetails: call<[id: string | number], ContentPostDTO>({
    endpoint: 'fetch_movie_details',
    method: 'GET',
    path: byId,
  }),

  fetchEvents: _fetchArticles('fetch_events'),
  fetchEventCategories: _fetchArticleCategories('fetch_event_categories'),
  fetchEventDetails: _fetchArticleDetails('fetch_event_details'),

  fetchParkingQRCodes: call<[], ParkingQRCodesDTO>({ endpoint: 'fetch_parking_qr_codes', method: 'GET' }),

  fetchDeals: call<[filters?: ContentListFilters], ContentPostDTO[]>({
    endpoint: 'fetch_deals',
    method: 'GET',
    query: _fetchWordPressDealsFilters,
  }),
  fetchDealCategories: call<[], CategoryTermDTO[]>({ endpoint: 'fetch_deal_categories', method: 'GET' }),
  fetchDealDetails: call<[id: string | number], ContentPostDTO>({
    endpoint: 'fetch_deal_details',
    method: 'GET',
    path: byId,
  }),

  fetchBanners: call<[], WordPressBannerDTO[]>({
    endpoint: 'fetch_banners',
    method: 'GET',
    query: _fetchBannerDetailsFilters,
  }),
  fetchBannerDetails: call<[id: string | number], WordPressBannerDTO>({
    endpoint: 'fetch_banner_details',
    method: 'GET',
    path: byId,
    query: _fetchBannerDetailsFilters,
  }),
};
