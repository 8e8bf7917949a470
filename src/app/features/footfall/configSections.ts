declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    footfall?: {
      hero_green_flag_storage_image_url?: string;
      hero_orange_flag_storage_image_url?: string;
      hero_red_flag_storage_image_url?: string;
      show_warning_bar?: boolean;
      show_smart_parking?: boolean;
      show_rovanta_feature?: boolean;
    };
    plan_your_visit?: {
      banners_ids?: string[];
      charts?: { daily?: boolean; weekly?: boolean; yearly?: boolean };
    };
  }
}

export {};
