/*
 * Describes the JSON of the content site for the code that maps it to the app's records. These are
 * types alone and check nothing at run time. An optional field or a `| false` shows what the
 * reading code has to reckon with: a list that may be false has to be ruled out before it is
 * walked through. Articles and events stay open records, while the other answers have their fields
 * named.
 */
import type { ContentTerm } from '@/store/shopping/shoppingRecords';

/** What the centre's content site sends, as far as the app reads it. It sends false for a field left empty. */

/** A post whose fields only its mapper knows. */
export type ContentPostDTO = Record<string, any>;

export interface CategoryTermDTO {
  term_id?: number;
  name: string;
}

export interface HeroImageDTO {
  ID: number | string;
  hero_image_desktop?: string;
  hero_headline?: string;
  hero_short_description?: string;
  hero_button_link?: string;
  hero_button_text?: string;
  /** "DD/MM/YYYY hh:mm A" in UTC, like `hero_show_end_date` */
  hero_show_start_date?: string;
  hero_show_end_date?: string;
  /** "home" */
  hero_destination?: string;
}

/**
 * `fetchBannerDetails` asks the site for just these three fields, so a field added here must be
 * added to its `_fields` too.
 */
export interface WordPressBannerDTO {
  id?: number | string;
  banner_image_mobile?: string;
  banner_button_link?: string;
}

/**
 * The two wrappers differ in meaning: an answer without `qr_redirects` is treated as failed, one
 * without `value` as an empty list. Entries can also be null or have a null link, though the type
 * does not say so; those are skipped.
 */
export interface ParkingQRCodesDTO {
  qr_redirects?: {
    value?: {
      qr_code_link?: string;
      map_id?: string;
      qr_sms_text?: string;
      pillar?: string | number;
      floor?: string | number;
      zone?: string | number;
    }[];
  };
}

/**
 * Only `level_type` is sure to be there; whatever else a level carries may be absent.
 */
export interface ShoppingServiceLevelDTO {
  level_type: string;
  level_link_name?: string;
  level_mappedin_id?: string | number;
  level_link_url?: string;
  level_phone?: string | number;
  level_email?: string;
  level_text?: string;
}

export interface ShoppingServiceDTO {
  ID: number;
  post_title: string;
  post_excerpt?: string;
  featured_image?: string;
  /**
   * Left open because `isContentExclusive` compares marks strictly: 7 and '7' are different, so
   * the type that was sent matters.
   */
  service_exclusive?: unknown;
  service_types?: ContentTerm[] | false;
  service_categories?: ContentTerm[] | false;
  /**
   * Like the custom icon below, it can be a boolean or null, so it has to be known as a text
   * before it serves as an address.
   */
  service_mobile_icon_url?: string | boolean | null;
  service_mobile_custom_icon_url?: string | boolean | null;
  service_mobile_card_label?: string;
  service_mobile_highlight_image?: string | false;
  service_levels?: ShoppingServiceLevelDTO[] | false;
  service_link?: { url?: string } | false;
  service_mobile_login_active?: boolean | null;
  service_visibility_mobile?: boolean;
  /**
   * May be absent, and subtracting undefined in a sort gives NaN.
   */
  service_mobile_order?: number;
}

/** Week days are English three-letter names, times "HH:mm". */
export interface ShoppingInfoDTO {
  location_title?: string;
  get_there?: { slug?: string; title?: string; text?: string }[] | false;
  centre_time_title?: string;
  other_shopping_timetable?:
    | {
        block_name?: string;
        /**
         * Can be false inside a block that is itself there, so the outer check does not cover it;
         * the same goes for `contacts` below.
         */
        info?: { oh_week_days: string[]; oh_opens?: string; oh_closes?: string; oh_close_all_day?: boolean }[] | false;
        additional_note?: string;
      }[]
    | false;
  contacts_title?: string;
  contact_block?:
    | {
        contact_block_title?: string;
        contacts?:
          { contact_type: string; contact_number?: string; contact_email?: string; contact_url?: string }[] | false;
      }[]
    | false;
  /**
   * Always typed as a list, unlike the special hours, which can be false or absent.
   */
  shopping_center_hours: {
    shopping_week_days: string[];
    shopping_opens?: string;
    shopping_closes?: string;
    close_all_day?: boolean;
  }[];
  shopping_center_hours_special?:
    | {
        /** DD-MM-YYYY, like `finish_day_special` */
        start_day_special?: string;
        finish_day_special?: string;
        shopping_opens_special?: string;
        shopping_closes_special?: string;
        close_all_day_special?: boolean;
      }[]
    | false;
  shopping_map_location: { value?: string };
  site_url?: string;
}
