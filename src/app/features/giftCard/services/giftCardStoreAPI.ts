import axios from 'axios';

import { readText } from '@/services/outsideData';
import { callsOf, type ReadAnswer } from '@/services/runCall';
import {
  getGiftCardAPI,
  getGiftCardAPIKey,
  getGiftCardAPIKeyDirectOrder,
  getGiftCardAPIService,
} from '@/services/serviceRegistry';

import type { GiftCardOrder, GiftCardOrderRequest } from './giftCardRecords';

interface OrderAnswer {
  success?: unknown;
  errors?: unknown[] | null;
  data?: GiftCardOrder;
}

/**
 * The shop tells by the body alone how an order went, and refuses with an error status and the same kind of body. An
 * accepted answer without such a body tells nothing, and has no status either.
 */
const readOrder: ReadAnswer = ({ data: body, status }, isAccepted) => {
  if (typeof body !== 'object' || body === null) return { isSuccessful: false, ...(!isAccepted && { status }) };
  const { success, errors, data } = body as OrderAnswer;
  return { isSuccessful: success === true && !errors?.length, data, message: readText(errors?.[0]), status };
};

const call = callsOf({
  http: axios.create(),
  getService: getGiftCardAPIService,
  getBase: getGiftCardAPI,
  getHeaders: () => ({ apiKey: getGiftCardAPIKey(), apiKeyDirectOrder: getGiftCardAPIKeyDirectOrder() }),
  read: readOrder,
});

export const giftCardStoreAPI = {
  createOrder: call<[order: GiftCardOrderRequest], GiftCardOrder>({
    endpoint: 'create_new_order',
    method: 'POST',
    body: (order) => order,
  }),
};
