declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    vantor_hub_auth?: {
      sign_up?: {
        /** Without all of these there is no account. */
        consent_items?: ConsentItem[];
        newsletter_consent_item?: ConsentItem;
      };
    };
  }
}

export {};
