/** A signed-in member of shop staff; a validation adds `name` and `store`. */
export interface LoyaltyShopkeeper {
  id: string;
  tokenExpiryDate: string;
  name?: string;
  store?: string;
}

export interface LoyaltyShopkeeperValidation {
  name: string;
  store: string;
  isExpired?: boolean;
}
