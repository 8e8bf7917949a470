export interface StoreCategoryEntry {
  category: string;
  subCategory?: string[];
}

export interface Store {
  id: string | number;
  image?: string;
  name: string;
  showOpeningStatus?: boolean;
  openingStatusMotive?: string;
  categories?: StoreCategoryEntry[];
  /** Set by the task that loads the directory. */
  withBooking?: boolean;
}

/** A filter category of stores, deals, articles and events. */
export interface Category {
  id: string;
  name: string;
  parentCategoryId?: string;
  subCategories: string[];
}

export interface StoreOpeningHours {
  id: string | number;
  scheduleId?: string | number;
  days: string[];
  startHour?: string;
  endHour?: string;
  startDay?: string;
  endDay?: string;
  label?: string;
}
