export const PackageKind = { TRADITIONAL: 1, PREMIUM: 4 } as const;

/** A line of the cart: so many cards of one value. The shop is sent these three fields as they stand. */
export interface GiftCardCartItem<Amount = number> {
  quantity: number;
  /** Whole euros */
  amount: Amount;
  kindOfPackage: number;
}

/** While the cart is put together, the amount is what the visitor has typed. */
export type GiftCardDraftItem = GiftCardCartItem<string>;

export interface GiftCardAddress {
  street: string;
  /** 1234-567 */
  zipCode: string;
  city: string;
}

/** What the steps behind the choice of delivery hand on. Without another address the cards are picked up. */
export interface GiftCardCheckoutParams {
  cartItems: GiftCardCartItem[];
  sendOtherAddress: boolean;
  otherAddress: GiftCardAddress;
  shippingName: string;
  shippingEmail: string;
  shippingNif: string;
  shippingMobilePhone: string;
}

export interface GiftCardOrderRequest {
  /** Spelled so by the shop. */
  cartItens: GiftCardCartItem[];
  name: string;
  email: string;
  nif: string;
  phoneNumber: string;
  country: number;
  shoppingCenterId?: string | number;
  paymentOption: 'mbway' | 'multibanco';
  address: GiftCardAddress;
  sendOtherAddress: boolean;
  mbWayPhoneNumber: string;
  otherAddress?: GiftCardAddress;
}

/** How the order is paid. */
export interface GiftCardOrder {
  entityMultiBanco?: string | number;
  referenceMultiBanco?: string | number;
}

export interface GiftCardPaymentParams {
  data: GiftCardOrder;
  mbWayPhoneNumber: string;
  /** With its "+"; empty without a country. */
  mbWayPrefixPhoneNumber: string;
  mbWayPaymentMethod: boolean;
  /** In euros, as it is shown. */
  giftCardCost: string;
}
