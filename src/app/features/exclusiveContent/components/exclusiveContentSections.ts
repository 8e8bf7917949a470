/*
 * Turns the type text of a page entry into the component that draws it. Each section needs nothing
 * but the channel's id, so a page can draw them all in the same way; a new one needs its entry in
 * the table.
 */
import type { ComponentType } from 'react';

import { ExclusiveContentEventsCardList } from './ExclusiveContentEventsCardList';
import { ExclusiveContentFashionArticlesCardList } from './ExclusiveContentFashionArticlesCardList';
import { ExclusiveContentHeader } from './ExclusiveContentHeader';
import { ExclusiveContentLifestyleArticlesCardList } from './ExclusiveContentLifestyleArticlesCardList';
import { ExclusiveContentShoppingServicesCardList } from './ExclusiveContentShoppingServicesCardList';
import { ExclusiveContentVantorHubDealsCardList } from './ExclusiveContentVantorHubDealsCardList';

type Section = ComponentType<{ channelId: string | number }>;

/** The sections of a channel's page by the `type` of their entry. A section of another type draws nothing. */
const sections: Record<string, Section> = {
  exclusive_content_header: ExclusiveContentHeader,
  exclusive_content_events_card_list: ExclusiveContentEventsCardList,
  exclusive_content_lifestyle_articles_card_list: ExclusiveContentLifestyleArticlesCardList,
  exclusive_content_fashion_articles_card_list: ExclusiveContentFashionArticlesCardList,
  exclusive_content_vantor_hub_deals_card_list: ExclusiveContentVantorHubDealsCardList,
  exclusive_content_shopping_services_card_list: ExclusiveContentShoppingServicesCardList,
};

/**
 * Looks at the table's own keys only. A plain lookup of a type such as "toString" would find the
 * function every object inherits and hand it out as a component.
 */
export const findExclusiveContentSection = (type: string): Section | undefined =>
  Object.hasOwn(sections, type) ? sections[type] : undefined;
