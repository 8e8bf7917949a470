import { isoDateString } from '@/features/content/services/contentValues';
import { readRecords, readText, readTexts } from '@/services/outsideData';

import {
  type VantorHubDeal,
  type VantorHubDealDTO,
  VantorHubDealStatus,
  VantorHubDealType,
  type WordPressDeal,
  type WordPressDealDetails,
  type WordPressDealDetailsDTO,
  type WordPressDealDTO,
} from './dealRecords';

const statusIds = new Map<unknown, number>([
  [VantorHubDealStatus.PUBLISHED, 1],
  [VantorHubDealStatus.SCHEDULED, 2],
]);

const typeIds = new Map<unknown, number>([
  [VantorHubDealType.IN_STORE, 1],
  // The hub keeps them among those of the stores.
  [VantorHubDealType.EXCLUSIVE, 1],
  [VantorHubDealType.LOYALTY, 2],
]);

/** The first text that stands for a number. */
const findText = (ids: Map<unknown, number>, id: unknown) => [...ids].find(([, one]) => one === id)?.[0];

/** Between the numbers of the hub's queries and its texts; nothing for what neither knows. */
export const VantorHubDealMapper = {
  mapStatusEnumToID: (status: unknown) => statusIds.get(status),
  mapStatusIDToEnum: (id: unknown) => findText(statusIds, id),
  mapTypeEnumToID: (type: unknown) => typeIds.get(type),
  mapTypeIDToEnum: (id: unknown) => findText(typeIds, id),
};

/** A deal whole as it came, whether out of a list or alone. */
export const mapVantorHubDeal = (deal: VantorHubDealDTO): VantorHubDeal => ({
  ...deal,
  title: readText(deal.title),
  storeName: readText(deal.storeName),
  images: readRecords(deal.images),
  categories: readRecords(deal.categories),
  isExclusive: false,
});

export const mapWordPressDeal = (post: WordPressDealDTO): WordPressDeal => ({
  id: readText(post.ID) ?? '',
  title: readText(post.post_title),
  storeName: readText(post.storegroup_name),
  image: typeof post.featured_image === 'string' ? post.featured_image : undefined,
  endDate: isoDateString(readText(post.promotion_end_date)),
});

export const mapWordPressDealDetails = (post: WordPressDealDetailsDTO): WordPressDealDetails => ({
  ...mapWordPressDeal(post),
  description: readText(post.post_content),
  formattedCategories: readTexts(readRecords(post.categories).map(({ name }) => name)).join(', '),
  shareLink: readText(post.post_link),
  webViewContentUrl: readText(post.post_link_mobile),
});
