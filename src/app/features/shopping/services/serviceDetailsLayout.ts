/*
 * Maps the feature that a service stands for to the look and text keys of its details. The ordered
 * list of features also defines the type that the layout table and both lookups accept. A feature
 * missing from the table, or no feature at all, gets the standard layout. A second lookup turns
 * the feature into a bookable kind, which the two features written as plain strings don't have.
 */
import { Colors } from '@/constants/Colors';
import { QUVAConfigType } from '@/store/config/configTypes';

import type { ServiceFeature } from './findServiceFeature';

/** Asked in this order; what stands for no feature has the standard layout. */
export const detailsOrder = [
  QUVAConfigType.CYCLING_HUB,
  QUVAConfigType.MEETING_PODS,
  QUVAConfigType.CO_WORKING,
  QUVAConfigType.PARKING_SPOT,
  'STORE_CAR_LOCATION',
  'BOOK_BABY_STROLLER',
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
  QUVAConfigType.PERSONAL_SHOPPER_PREMIUM,
  QUVAConfigType.PERSONAL_SHOPPER_COLORING,
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE,
  QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS,
  QUVAConfigType.CHRISTMAS,
  QUVAConfigType.HOSPITAL_TEDDORA,
  QUVAConfigType.OBRU,
] as const satisfies readonly ServiceFeature[];

/**
 * Derived from the list above, so a feature added there is at once accepted as a key of the
 * layouts and by both lookups.
 */
type DetailsFeature = (typeof detailsOrder)[number];

export interface DetailsLayout {
  /**
   * Names a family rather than one feature: both seasonal events are 'event' and differ in their
   * tint and texts.
   */
  name: 'standard' | 'consultant' | 'event';
  /** Of the icons. */
  tint: string;
  /** In place of the service's own name. */
  titleKey?: string;
  /**
   * This and the other fields ending in Key hold keys of texts, not the texts themselves.
   */
  historyKey: string;
  /** Texts of the centre that are lists. */
  elementsKey: string;
  infoKey: string;
  infoRowKey: string;
  /** Only the pictures with Father Christmas have prices. */
  pricesRowKey?: string;
  /**
   * Left out means false; only the online image query sets it.
   */
  hidesPlaces?: boolean;
}

/**
 * Serves as the fallback and as the base of the consultant layout, so a change here reaches both.
 * The two event layouts are written out in full and don't inherit from it.
 */
const standard: DetailsLayout = {
  name: 'standard',
  tint: Colors.gray100,
  historyKey: 'shopping_services_list_screen_history_button',
  elementsKey: '',
  infoKey: '',
  infoRowKey: '',
};
const consultant: DetailsLayout = {
  ...standard,
  name: 'consultant',
  historyKey: 'shopping_service_details_screen_my_bookings_label',
};

/**
 * Partial on purpose: MEETING_PODS, for example, has no entry, and its lookup falls back to the
 * standard layout. The consultant entries share one object, so it must not be changed in place;
 * the online query takes a copy to add its own flag.
 */
const layouts: Partial<Record<DetailsFeature, DetailsLayout>> = {
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: consultant,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: consultant,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: consultant,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: { ...consultant, hidesPlaces: true },
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: consultant,
  [QUVAConfigType.OBRU]: consultant,
  [QUVAConfigType.CHRISTMAS]: {
    name: 'event',
    tint: Colors.christmasRed10,
    historyKey: 'quva_christmas_list_screen_history_booking_button',
    elementsKey: 'quva_christmas_service_details_elements',
    infoKey: 'quva_christmas_booking_modal',
    infoRowKey: 'quva_christmas_service_details_element_1',
    pricesRowKey: 'quva_christmas_service_details_element_2',
  },
  [QUVAConfigType.HOSPITAL_TEDDORA]: {
    name: 'event',
    tint: Colors.gray100,
    titleKey: 'quva_hospital_teddora_service_tile',
    historyKey: 'quva_hospital_teddora_service_details_element_2',
    elementsKey: 'quva_hospital_teddora_service_details_elements',
    infoKey: 'quva_hospital_teddora_booking_modal',
    infoRowKey: 'quva_hospital_teddora_service_details_element_1',
  },
};

/**
 * The layout is a shared object, not a copy, so callers should only read it.
 */
export const getDetailsLayout = (feature?: DetailsFeature): DetailsLayout => (feature && layouts[feature]) ?? standard;

/** The bookable kind that a service stands for, if any. */
export const getDetailsKind = (feature?: DetailsFeature): QUVAConfigType | undefined =>
  feature === 'STORE_CAR_LOCATION' || feature === 'BOOK_BABY_STROLLER' ? undefined : feature;
