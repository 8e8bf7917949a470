/** What the centre tells of a consultant or a workshop beside what the back end knows. */
export interface QUVAConsultant {
  /** Id of the bookable unit. */
  id: number;
  /** Path in the file storage. */
  picture?: string;
  dateTime?: string;
  type?: string;
  bio?: string;
  slogan?: string;
  /** An empty text means free. */
  price?: string;
}

declare module '@/store/config/remoteConfiguration' {
  interface BookingZonesConfig {
    /** Of the cycling hub. */
    bicycle_zone_id?: number;
    scooter_zone_id?: number;
  }

  interface QUVASection {
    booking_form?: {
      inputs?: { user_phone?: { show?: boolean; required?: boolean; show_tooltip?: boolean } };
      consent_item?: ConsentItem;
      newsletter_consent_item?: ConsentItem;
    };
    booking_zones_calendar?: { show_slot_minutes?: boolean };
    consultants?: QUVAConsultant[];
  }

  interface PersonalShopperSection {
    /** Last day for which slots are asked, "YYYY-MM-DD". */
    max_date?: string;
  }
}
