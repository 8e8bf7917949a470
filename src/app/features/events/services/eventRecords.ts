import type { CategoryTermDTO } from '@/features/content/services/contentSiteRecords';
import type { Category } from '@/store/data/storeRecords';

export interface EventDTO {
  /** In lists; the details answer calls it `ID`. */
  id?: number | string;
  ID?: number | string;
  post_title?: string;
  post_link?: string;
  featured_image?: string | false;
  categories?: CategoryTermDTO[] | false;
  /** "YYYY-MM-DD", like `end_date` */
  start_date?: string;
  end_date?: string;
  /** The channel that the event is kept for. */
  exclusive?: string | number | null;
}

export interface EventDetailsDTO extends EventDTO {
  post_author?: string;
  post_excerpt?: string;
  post_content?: string;
  price?: string | number | null;
  button_text?: string;
  button_url?: string;
  post_link_mobile_form?: string;
  post_link_mobile?: string;
}

export interface Event {
  id: string;
  title: string;
  /** The public page, for sharing and for the calendar. */
  shareLink: string;
  /** Empty when there is none. */
  image: string;
  categories: Category[];
  /** Their names on one line. */
  formattedCategories: string;
  /** ISO 8601 in UTC: the midnight with which the first day begins on this phone. */
  startDate: string;
  /** The same of the last day. */
  endDate: string;
  /** "05 > 20 JUL" */
  formattedDate: string;
  isExclusive: boolean;
}

export interface EventDetails extends Event {
  author?: string;
  excerpt?: string;
  description?: string;
  price: string;
  buttonLabel?: string;
  buttonLink?: string;
  webViewFormUrl?: string;
  /** The page that shows the event. */
  webViewContentUrl: string;
}
