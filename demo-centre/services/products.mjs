/*
 * Finds products by the words of a query and shapes the first ten for the app. Two maps made at
 * load give a store's name and the words for its kind. findProducts matches against them, and the
 * search call cuts its result while totalProducts still counts every match.
 */
import { otherWords, plain, products } from '../data/products.mjs';
import { stores } from '../data/stores.mjs';
import { defineService } from './service.mjs';

const mostProducts = 10;
const storeNames = new Map(stores.map(({ id, name }) => [id, name]));

/** A store's products are also found by what kind of store it is. */
const kindsOf = new Map(
  stores.map(({ id, categories }) => {
    const [[category, subCategories]] = categories;
    return [id, [category, ...subCategories, ...subCategories.map((kind) => otherWords[kind] ?? '')].join(' ')];
  }),
);

export const findProducts = (query) => {
  // If nothing is left of the query, split gives one empty word, which every text includes, so all
  // products match.
  const words = plain(query).split(/\s+/);
  return products.filter(({ title, storeId }) => {
    // Query and text both pass through plain, so they compare alike; words match in any order and
    // inside longer words.
    const text = plain(`${title} ${storeNames.get(storeId)} ${kindsOf.get(storeId)}`);
    return words.every((word) => text.includes(word));
  });
};

export const storeOfProduct = ({ storeId }) => storeNames.get(storeId);

export const productSearch = defineService({
  key: 'products',
  addressInConfiguration: true,
  calls: {
    fetch_products: {
      method: 'POST',
      path: '/search',
      answer: (_centre, { body, origin }) => {
        const found = findProducts(body?.query);
        return {
          body: {
            products: found.slice(0, mostProducts).map((product) => ({
              id: product.id,
              title: product.title,
              store: storeOfProduct(product),
              image: `${origin}/outside/storage/files/public/products/${product.picture}.png`,
              url: `${origin}/site/produtos/${product.slug}`,
            })),
            totalProducts: found.length,
            searchUrl: found.length ? `${origin}/site/produtos?procura=${encodeURIComponent(body?.query ?? '')}` : '',
          },
        };
      },
    },
  },
});
