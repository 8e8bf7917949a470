declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    gift_card?: {
      /** Where on the indoor map cards are picked up. */
      mappedinId?: string;
    };
  }
}

export {};
