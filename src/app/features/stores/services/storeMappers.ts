import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { readRecords, readText, readTexts } from '@/services/outsideData';
import type { StoreCategoryEntry } from '@/store/data/storeRecords';

import { StoreOpeningStatus } from './StoreOpeningStatus';
import type { DirectoryStore, StoreDetails, StoreDTO, StoreUrl } from './storeRecords';

/** The start of the day in the phone's time zone; none for what is no date. */
const readDay = (value?: string | null): number | undefined => {
  const day = readText(value);
  const date = day ? dayjs(day, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT) : undefined;
  return date?.isValid() ? date.valueOf() : undefined;
};

/**
 * Whether a store tells that it is closed for longer. A store with dates does so between the two, whatever its status;
 * where one of them is missing, the time is open on that side.
 */
export const showsOpeningStatus = (store: StoreDTO, now: number): boolean => {
  const close = readDay(store.temporary_close_date);
  const reopen = readDay(store.reopen_date);
  const hasDates = close !== undefined || reopen !== undefined;
  if (!hasDates || (close !== undefined && now < close)) {
    return store.storeStatus === StoreOpeningStatus.TEMP_CLOSED;
  }
  return reopen === undefined || now < reopen;
};

const findLogoUrl = (urls?: StoreUrl[] | null) =>
  readText(readRecords(urls).find(({ description }) => description === 'Image_Store_Logo')?.url) || undefined;

export const findStoreLogo = ({ documentsList, urlList }: StoreDTO): string | undefined => {
  const [logo] =
    readRecords(documentsList)
      .map(({ storeLogo }) => readRecords(storeLogo))
      .find((logos) => logos.length) ?? [];
  return readText(logo?.docLink) || findLogoUrl(urlList);
};

/** The address whose description holds the word, in capitals or not. */
export const findUrlByDescription = (urls: StoreUrl[] | null | undefined, word: string): string | undefined =>
  readText(readRecords(urls).find(({ description }) => readText(description)?.toLowerCase().includes(word))?.url);

/** An entry without a name is no category. */
const mapStoreCategories = (entries: StoreDTO['storeCategoriesList']): StoreCategoryEntry[] =>
  readRecords(entries).flatMap((entry) => {
    const category = readText(entry.category);
    return category ? { category, subCategory: entry.subCategory && readTexts(entry.subCategory) } : [];
  });

const mapCommonFields = (store: StoreDTO) => ({
  id: store.objectId,
  name: readText(store.objectName) ?? '',
  showOpeningStatus: showsOpeningStatus(store, Date.now()),
  openingStatusMotive: readText(store.storeStatus),
  categories: store.storeCategoriesList ? mapStoreCategories(store.storeCategoriesList) : undefined,
});

export const mapFetchVORTStoresResponse = (store: StoreDTO): DirectoryStore => ({
  ...mapCommonFields(store),
  image: findStoreLogo(store),
  services: readRecords(store.services).flatMap(({ title }) => readText(title) ?? []),
});

const mapStoreUrl = ({ description, url }: StoreUrl): StoreUrl => ({
  description: readText(description),
  url: readText(url),
});

/** Fails for a store without a schedule: there is no screen for one. */
export const mapFetchStoreResponse = (store: StoreDTO): StoreDetails => {
  const schedule = readRecords(readRecords(store.scheduleList)[0]?.scheduleTypeList)[0];
  if (!schedule) throw new TypeError('The store has no schedule.');
  return {
    ...mapCommonFields(store),
    image: findLogoUrl(store.urlList),
    description: readText(store.description),
    schedule: {
      type: readText(schedule.scheduleTypeName),
      weekDays: readText(schedule.scheduleDetails?.weekDays),
      openHour: readText(schedule.scheduleDetails?.openHour),
      closeHour: readText(schedule.scheduleDetails?.closeHour),
    },
    urlList: store.urlList ? readRecords(store.urlList).map(mapStoreUrl) : undefined,
    phone: readRecords(store.phoneList).flatMap(({ phoneNumber }) => readText(phoneNumber) || []),
    email: readText(store.email),
    website: findUrlByDescription(store.urlList, 'website'),
  };
};
