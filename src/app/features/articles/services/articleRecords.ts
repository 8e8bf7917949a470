import type { CategoryTermDTO } from '@/features/content/services/contentSiteRecords';
import type { Category } from '@/store/data/storeRecords';

export interface ArticleDTO {
  ID: number | string;
  post_title?: string;
  post_excerpt?: string;
  post_content?: string;
  /** False when there is none. */
  featured_image?: string | false;
  /** "YYYY-MM-DD HH:mm:ss" */
  post_date?: string;
  categories?: CategoryTermDTO[] | false;
  /** The channel that the article is kept for. */
  exclusive?: string | number | null;
}

export interface ArticleDetailsDTO extends ArticleDTO {
  post_author?: string;
  post_link?: string;
  post_link_mobile?: string;
  related?: ArticleDTO[] | false;
}

export interface Article {
  id: string;
  title: string;
  excerpt?: string;
  description: string;
  image?: string;
  date: string;
  /** Day, whole month and year in the language of the dates. */
  formattedDate: string;
  categories: Category[];
  /** Their names on one line. */
  formattedCategories: string;
  isExclusive: boolean;
}

export interface ArticleDetails extends Article {
  author?: string;
  shareLink: string;
  relatedArticles: Article[];
  /** The page that shows the article. */
  webViewContentUrl: string;
}
