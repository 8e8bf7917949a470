/** A product of the search, as far as the app reads it. */
export interface Product {
  id: string;
  title: string;
  /** Name of the store that sells it. */
  store: string;
  image?: string;
  /** Its last part names the product's page. */
  url?: string;
}

export interface ProductSearchResult {
  products?: Product[];
  /** Of all that match, also those that were not sent. */
  totalProducts?: number;
  /** Page with all of them. */
  searchUrl?: string;
}
