/**
 * Merges two sections into the shared remote configuration type, so that readers of these flags
 * are type-checked; it adds nothing at run time. Sections and keys are all optional, so readers
 * must cope with either missing.
 */
declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    footfall?: {
      hero_green_flag_storage_image_url?: string;
      hero_orange_flag_storage_image_url?: string;
      hero_red_flag_storage_image_url?: string;
      show_warning_bar?: boolean;
      show_smart_parking?: boolean;
      show_smart_parking_discount_button?: boolean;
      show_retainer_box?: boolean;
      show_rovanta_feature?: boolean;
      show_people_footfall?: boolean;
      show_cars_footfall?: boolean;
      show_plan_your_visit_button?: boolean;
      /** Gift cards can also be sent. */
      show_gift_card_other_address_option?: boolean;
    };
    plan_your_visit?: {
      banners_ids?: string[];
      charts?: { daily?: boolean; weekly?: boolean; yearly?: boolean };
    };
  }
}

/**
 * Keeps this file a module, without which the block above would declare that module instead of
 * extending it.
 */
export {};
