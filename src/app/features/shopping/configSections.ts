declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    shopping?: {
      /** "{locationId}" stands for the place on the map. */
      map_directions_to_url?: string;
      position?: { latitude?: number; longitude?: number; map_search_query?: string };
    };
    shopping_services?: {
      item_card_title_max_lines?: number;
      show_item_title_in_details_screen?: boolean;
    };
    queue_christmas?: CatalogueServiceSection;
    queue_hospital_teddora?: CatalogueServiceSection;
  }

  interface QUVASection {
    show_shopping_service_new_label?: boolean;
    /** Last day of an event, "YYYY-MM-DD". */
    max_date?: string;
  }
}

export {};
