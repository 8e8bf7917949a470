declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    store_car_location?: StoreCarLocationSection;
  }

  interface StoreCarLocationSection extends CatalogueServiceSection {
    send_sms?: {
      /** A token of the text is the place of its link in the list, counted from 0. */
      consent_item?: { string?: string; links?: { url?: string; label?: string }[] };
    };
  }
}

export {};
