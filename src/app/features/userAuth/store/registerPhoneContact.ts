import type { StoreTask } from '@/store/appStore';
import { getVantorHubAPIService } from '@/services/serviceRegistry';

import { userService } from '../services/userService';

/** The accounts know every contact by an e-mail address: who gave a number only gets one that leads nowhere. */
const addressOf = (phoneNumber: string) => `sms.${phoneNumber.replace(/\D/g, '')}@contacto.invalid`;

/** Notes that somebody agreed to be reached at a mobile number. Nobody waits for the outcome. */
export const registerPhoneContact =
  (phoneNumber: string, countryCode: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      userService.simpleRegister({
        email: addressOf(phoneNumber),
        phoneNumber,
        countryCode,
        source: getVantorHubAPIService()?.endpoints?.simple_register?.source?.book_baby_stroller,
      }),
    );
  };
