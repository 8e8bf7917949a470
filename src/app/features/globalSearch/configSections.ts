declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    global_search?: {
      lumo_stores?: boolean;
      products?: boolean;
      /** What a product's name is put behind to open it. */
      productUrl?: string;
    };
  }
}

export {};
