/*
 * Fetches products for a query and turns the raw answer into checked records before the rest of
 * the search sees it.
 */
import { mapData } from '@/services/mapData';
import { readNumber, readRecords, readText } from '@/services/outsideData';

import type { Product, ProductSearchResult } from './productRecords';
import { productsAPI } from './productsAPI';

/**
 * The fields that Product requires fall back to an empty text, while image and url may stay
 * undefined.
 */
const mapProduct = (product: Product): Product => ({
  id: readText(product.id) ?? '',
  title: readText(product.title) ?? '',
  store: readText(product.store) ?? '',
  image: readText(product.image),
  url: readText(product.url),
});

const mapFetchProductsResponse = (answer: ProductSearchResult): ProductSearchResult => ({
  products: readRecords(answer.products).map(mapProduct),
  totalProducts: readNumber(answer.totalProducts),
  searchUrl: readText(answer.searchUrl),
});

/** What the stores of the centre sell. */
export const productsService = {
  fetchProducts: (query: string) => mapData(productsAPI.fetchProducts(query), mapFetchProductsResponse),
};
