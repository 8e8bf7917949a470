declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    smart_parking?: SmartParkingSection;
  }

  interface SmartParkingSection extends QUVASection {
    /** The car park at the reservable-services back end. */
    service_uuid?: string;
    terms_form?: ConsentForm;
    billing_form?: ConsentForm;
    retainer_form?: ConsentForm;
    profile_default_form?: ConsentForm;
    smartparking_filter_personal?: ConsentForm;
    smartparking_filter_business?: ConsentForm;
  }

  /** A box to tick in a form. */
  interface ConsentForm {
    consent_item?: ConsentItem;
  }
}

export {};
