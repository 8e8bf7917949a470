import type { HeroImageDTO } from '@/features/content/services/contentSiteRecords';
import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import { dayjs } from '@/services/dates';
import { mapData } from '@/services/mapData';
import { mapRecords, readText } from '@/services/outsideData';

/** A slide at the top of the home tab. */
export interface HeroImage {
  id: string | number;
  image?: string;
  title?: string;
  description?: string;
  link?: string;
  buttonLabel?: string;
  /** ISO 8601; empty when the site's date cannot be read. */
  startDate: string;
  endDate: string;
  /** The site also has pictures for other places. */
  showHero: boolean;
}

const textOrNothing = (value: unknown) => readText(value) || undefined;

const readDate = (text?: string): string => {
  const date = dayjs.utc(readText(text) ?? '', 'DD/MM/YYYY hh:mm A');
  return date.isValid() ? date.toISOString() : '';
};

export const mapFetchHeroImagesResponse = (post: HeroImageDTO): HeroImage => ({
  id: post.ID,
  image: textOrNothing(post.hero_image_desktop),
  title: textOrNothing(post.hero_headline),
  description: textOrNothing(post.hero_short_description),
  link: textOrNothing(post.hero_button_link),
  buttonLabel: textOrNothing(post.hero_button_text),
  startDate: readDate(post.hero_show_start_date),
  endDate: readDate(post.hero_show_end_date),
  showHero: post.hero_destination === 'home',
});

/** Both ends count. */
const isShownAt = ({ startDate, endDate }: HeroImage, now: number) =>
  Date.parse(startDate) <= now && now <= Date.parse(endDate);

export const heroImagesService = {
  /** The slides that the home tab shows now, in the site's order. */
  fetchHeroImages: () =>
    mapData(wordPressAPI.fetchHeroImages(), (posts) =>
      mapRecords(posts, mapFetchHeroImagesResponse).filter((slide) => slide.showHero && isShownAt(slide, Date.now())),
    ),
};
