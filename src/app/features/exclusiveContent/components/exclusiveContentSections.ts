import type { ComponentType } from 'react';

import { ExclusiveContentEventsCardList } from './ExclusiveContentEventsCardList';
import { ExclusiveContentFashionArticlesCardList } from './ExclusiveContentFashionArticlesCardList';
import { ExclusiveContentHeader } from './ExclusiveContentHeader';
import { ExclusiveContentLifestyleArticlesCardList } from './ExclusiveContentLifestyleArticlesCardList';

type Section = ComponentType<{ channelId: string | number }>;

/** The sections of a channel's page by the `type` of their entry. A section of another type draws nothing. */
const sections: Record<string, Section> = {
  exclusive_content_header: ExclusiveContentHeader,
  exclusive_content_events_card_list: ExclusiveContentEventsCardList,
  exclusive_content_lifestyle_articles_card_list: ExclusiveContentLifestyleArticlesCardList,
  exclusive_content_fashion_articles_card_list: ExclusiveContentFashionArticlesCardList,
};

export const findExclusiveContentSection = (type: string): Section | undefined =>
  Object.hasOwn(sections, type) ? sections[type] : undefined;
