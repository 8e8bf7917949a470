import type { Store, StoreCategoryEntry } from '@/store/data/storeRecords';

/** A store of the list as the directory tells of it. */
export interface DirectoryStore extends Store {
  /** Titles of what can be booked there, from a directory that lists it. */
  services: string[];
}

/** One store as its own screen shows it. */
export interface StoreDetails extends Omit<Store, 'withBooking'> {
  /** May hold HTML character references. */
  description?: string;
  schedule: StoreSchedule;
  urlList?: StoreUrl[];
  phone: string[];
  email?: string;
  website?: string;
}

export interface StoreSchedule {
  type?: string;
  weekDays?: string;
  openHour?: string;
  closeHour?: string;
}

export interface StoreUrl {
  description?: string;
  url?: string;
}

/** A store of the directory; the list and the details of one store carry the same record. */
export interface StoreDTO {
  objectId: string | number;
  objectName?: string;
  storeStatus?: string;
  /** DD/MM/YYYY, like `reopen_date` */
  temporary_close_date?: string | null;
  reopen_date?: string | null;
  documentsList?: ({ storeLogo?: { docLink?: string }[] } | null)[] | null;
  urlList?: StoreUrl[] | null;
  storeCategoriesList?: StoreCategoryEntry[] | null;
  services?: { title?: string }[] | null;
  description?: string;
  scheduleList?: {
    scheduleTypeList?: {
      scheduleTypeName?: string;
      scheduleDetails?: { weekDays?: string; openHour?: string; closeHour?: string };
    }[];
  }[];
  phoneList?: { phoneNumber?: string }[] | null;
  email?: string;
}

export interface StoreCategoryDTO {
  category_id: string;
  category_name: string;
  /** Empty for a top-level category. */
  category_parent?: string | null;
}

export interface StoreOpeningHoursDTO {
  id: string | number;
  schedule_id?: string | number;
  /** Names of the back end's own, joined by commas. */
  day_name?: string;
  start?: string;
  end?: string;
}

type Collection<Member> = Member[] | Record<string, Member>;

/** By store and by kind of schedule; the keys tell nothing. */
export type StoresOpeningHoursDTO = Collection<Collection<StoreOpeningHoursDTO[]>>;
