export interface ShoppingInfoLocation {
  /** Name of a built-in picture. */
  icon?: 'icBus' | 'icTrain' | 'icCar';
  title?: string;
  description?: string;
}

export interface ShoppingInfoOpeningHoursBlock {
  title?: string;
  openingHoursEntries: string[];
  /** May hold HTML. */
  additionalNote?: string;
}

export interface ShoppingInfoContactEntry {
  type: string;
  value: string;
}

export interface ShoppingInfoContactBlock {
  title?: string;
  contactEntries: ShoppingInfoContactEntry[];
}

export interface ShoppingInfoSpecialHours {
  /** ISO 8601, the day's local midnight */
  startDay: string;
  endDay: string;
  startHour?: string;
  endHour?: string;
  isClosedAllDay?: boolean;
}

export interface ShoppingInfoWeeklyHours {
  /** English three-letter names */
  weekDays: string[];
  startHour?: string;
  endHour?: string;
  isClosedAllDay?: boolean;
}

export interface ShoppingInfo {
  locationTitle?: string;
  locationList: ShoppingInfoLocation[];
  openingHoursTitle?: string;
  openingHoursList: ShoppingInfoOpeningHoursBlock[];
  contactsTitle?: string;
  contactsList: ShoppingInfoContactBlock[];
  /** Finished lines, in the language of the texts at the time of the fetch. */
  centerHoursList: string[];
  centerSpecialHoursList: ShoppingInfoSpecialHours[];
  centerWeeklyHoursList: ShoppingInfoWeeklyHours[];
  mapLocation?: string;
  siteUrl?: string;
}

/** Today's hours of the centre, HH:mm. */
export interface ShoppingOpeningHours {
  startHour: string;
  endHour: string;
}

/** A term of the content site; its presence tells that a service belongs to the group. */
export interface ContentTerm {
  slug?: string;
  name?: string;
  [field: string]: unknown;
}

export interface ShoppingServiceAdditionalInfo {
  /** "store", "location", "amenity", "phone", "link", "email" or "text" */
  type: string;
  label?: string;
  mappedinLocationId?: string;
  url?: string;
  phone?: string;
  email?: string;
  text?: string;
}

export interface ShoppingService {
  id: number;
  icon?: string | null;
  title: string;
  isExclusive: boolean;
  bookingCategory?: ContentTerm;
  infoCategory?: ContentTerm;
  highlightedCategory?: ContentTerm;
  singleCategory?: ContentTerm;
  workCategory?: ContentTerm;
  familyCategory?: ContentTerm;
  parkingCategory?: ContentTerm;
  fashionCategory?: ContentTerm;
  christmasCategory?: ContentTerm;
  hospitalTeddoraCategory?: ContentTerm;
  personalShopperCategory?: ContentTerm;
  obruCategory?: ContentTerm;
  description?: string;
  serviceTitle?: string;
  highlight_card_label?: string;
  highlight_image?: string;
  image?: string;
  additionalInfos: ShoppingServiceAdditionalInfo[];
  link?: string;
  /** Opening `link` first asks a signed-out visitor to sign in. */
  loginActive: boolean;
  isVisible?: boolean;
  mobileOrder?: number;
}
