declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    gift_card?: {
      /** Where on the indoor map cards are picked up. */
      mappedinId?: string;
      /** What a visitor agrees to who has cards sent. */
      booking_form?: { consent_item?: ConsentItem };
      terms_and_condition_payment_form?: ConsentItem;
      /** Offers to bill whom the cards are sent to. */
      shipping_data_form?: ConsentItem;
    };
  }
}

export {};
