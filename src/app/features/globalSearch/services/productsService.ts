import { productsAPI } from './productsAPI';

/** What the stores of the centre sell. */
export const productsService = {
  fetchProducts: (query: string) => productsAPI.fetchProducts(query),
};
