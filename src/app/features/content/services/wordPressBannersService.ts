/*
 * Fetches banners and turns them into the store's own records, while the answer around them still
 * tells whether the call succeeded.
 */
import { mapData } from '@/services/mapData';
import { mapRecords, readText } from '@/services/outsideData';
import type { WordPressBanner } from '@/store/data/bannerRecords';

import type { WordPressBannerDTO } from './contentSiteRecords';
import { defaultValueToStringOrUndefined } from './contentValues';
import { wordPressAPI } from './wordPressAPI';

/**
 * Ids may come as numbers or as text and are kept as text: 42 becomes "42". An empty link becomes
 * undefined.
 */
const mapFetchWordPressBannersResponse = (banner: WordPressBannerDTO): WordPressBanner => ({
  id: readText(banner.id) ?? '',
  image: readText(banner.banner_image_mobile),
  link: defaultValueToStringOrUndefined(banner.banner_button_link),
});

export const wordPressBannersService = {
  fetchWordPressBanners: () =>
    mapData(wordPressAPI.fetchBanners(), (banners) => mapRecords(banners, mapFetchWordPressBannersResponse)),
  fetchWordPressBannerDetails: (id: string) =>
    mapData(wordPressAPI.fetchBannerDetails(id), mapFetchWordPressBannersResponse),
};
