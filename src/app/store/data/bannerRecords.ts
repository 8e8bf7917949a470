/**
 * A banner record in which everything but the id may be missing.
 */
export interface WordPressBanner {
  id: string;
  image?: string;
  link?: string;
}
