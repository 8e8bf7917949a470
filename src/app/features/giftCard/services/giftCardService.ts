/*
 * Passes the store API's order call on to its callers.
 */
import { giftCardStoreAPI } from './giftCardStoreAPI';

export const giftCardService = {
  createOrder: giftCardStoreAPI.createOrder,
};
