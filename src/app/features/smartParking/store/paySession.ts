import {
  navigateQUVABookingCreditCard,
  navigateSmartParkingMBWay,
  navigateSmartParkingRefreshPaymentMethod,
} from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { describeMobile, findUsableMethod } from '../services/paymentMethods';
import { smartParkingService } from '../services/smartParkingService';
import { refreshParkingSessions } from './fetchParkingData';

/** Sessions whose charge is being asked for: a second request would charge them twice. */
const beingCharged = new Set<string>();

/** Asks the back end to charge a session again. Only the session itself tells later what came of it. */
export const paySession =
  (sessionId: string | undefined, method: VisitorPaymentMethod): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (sessionId && !beingCharged.has(sessionId)) {
      beingCharged.add(sessionId);
      await smartParkingService.retryPayment({ parkingUuid: sessionId, paymentMethodUuid: method.uuid });
      beingCharged.delete(sessionId);
    }
    void dispatch(refreshParkingSessions());
  };

/** Opens the wait in which an unpaid session is paid; without a usable method, the form for a new one. */
export const startPayment =
  (sessionId: string, session: ParkingSession): StoreTask<void> =>
  (_dispatch, getState) => {
    const method = findUsableMethod(SmartParkingSelectors.paymentMethods(getState()));
    if (!method) {
      navigateSmartParkingRefreshPaymentMethod({ parkingSessionUuid: sessionId, item: session });
      return;
    }
    const payment = {
      ...returnHere(),
      // Five minutes, and not the ten that a new method is given.
      quvaConfigType: QUVAConfigType.PERSONAL_SHOPPER,
      paymentMethodResponse: method,
      parkingSessionUuid: sessionId,
      itemData: session,
    };
    if (method.payment_method_type === PaymentMethodType.MBWAY) {
      navigateSmartParkingMBWay({
        ...payment,
        phone: describeMobile(method),
        fromRegister: false,
        retryPayment: true,
      });
    } else {
      navigateQUVABookingCreditCard(payment);
    }
  };
