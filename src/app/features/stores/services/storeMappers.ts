import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import type { Store } from '@/store/data/storeRecords';

import { StoreOpeningStatus } from './StoreOpeningStatus';
import type { StoreDetails, StoreDTO, StoreUrl } from './storeRecords';

/** The start of the day in the phone's time zone; none for what is no date. */
const readDay = (day?: string | null): number | undefined => {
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
  urls?.find(({ description }) => description === 'Image_Store_Logo')?.url || undefined;

export const findStoreLogo = ({ documentsList, urlList }: StoreDTO): string | undefined =>
  documentsList?.find((document) => document?.storeLogo?.length)?.storeLogo?.[0]?.docLink || findLogoUrl(urlList);

/** The address whose description holds the word, in capitals or not. */
export const findUrlByDescription = (urls: StoreUrl[] | null | undefined, word: string): string | undefined =>
  urls?.find(({ description }) => description?.toLowerCase().includes(word))?.url;

const mapCommonFields = (store: StoreDTO) => ({
  id: store.objectId,
  name: store.objectName ?? '',
  showOpeningStatus: showsOpeningStatus(store, Date.now()),
  openingStatusMotive: store.storeStatus,
  categories: store.storeCategoriesList ?? undefined,
});

export const mapFetchVORTStoresResponse = (store: StoreDTO): Store => ({
  ...mapCommonFields(store),
  image: findStoreLogo(store),
});

/** Fails for a store without a schedule: there is no screen for one. */
export const mapFetchStoreResponse = (store: StoreDTO): StoreDetails => {
  const schedule = store.scheduleList?.[0]?.scheduleTypeList?.[0];
  if (!schedule) throw new Error('The store has no schedule.');
  return {
    ...mapCommonFields(store),
    image: findLogoUrl(store.urlList),
    description: store.description,
    schedule: {
      type: schedule.scheduleTypeName,
      weekDays: schedule.scheduleDetails?.weekDays,
      openHour: schedule.scheduleDetails?.openHour,
      closeHour: schedule.scheduleDetails?.closeHour,
    },
    urlList: store.urlList ?? undefined,
    phone: store.phoneList?.flatMap(({ phoneNumber }) => phoneNumber || []) ?? [],
    email: store.email,
    website: findUrlByDescription(store.urlList, 'website'),
  };
};
