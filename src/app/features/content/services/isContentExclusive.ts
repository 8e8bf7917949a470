import { appStore } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { ExclusiveChannelConfig } from '@/store/config/remoteConfiguration';

/** Kinds of content that a channel can keep for signed-in visitors. */
export const ExclusiveContentType = {
  VANTOR_HUB_DEALS: 'vantor_hub_deals',
  LIFESTYLE_ARTICLES: 'lifestyle_articles',
  FASHION_ARTICLES: 'fashion_articles',
  EVENTS: 'events',
} as const;

export type ExclusiveContentKind = (typeof ExclusiveContentType)[keyof typeof ExclusiveContentType];

const channelFields: Record<ExclusiveContentKind, keyof ExclusiveChannelConfig> = {
  vantor_hub_deals: 'vantor_hub_deals_channel_id',
  lifestyle_articles: 'lifestyle_articles_channel_id',
  fashion_articles: 'fashion_articles_channel_id',
  events: 'events_channel_id',
};

/** Whether a post's exclusive mark names a channel of the centre for this kind of content; a number is no text here. */
export const isContentExclusive = (exclusive: unknown, kind: ExclusiveContentKind): boolean => {
  const channels = ConfigSelectors.exclusiveChannelsConfig(appStore.getState())?.channels ?? [];
  // Unset on both sides is no match.
  return exclusive !== undefined && channels.some((channel) => channel[channelFields[kind]] === exclusive);
};
