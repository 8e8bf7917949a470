import {
  navigateQUVABookingCreditCard,
  navigateSmartParkingMBWay,
  navigateSmartParkingRefreshPaymentMethod,
} from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { askRepeatedly } from '@/services/askRepeatedly';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { ParkingSessionState, PaymentMethodType } from '@/store/quva/paymentTypes';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { describeMobile, findUsableMethod } from '../services/paymentMethods';
import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorPaymentMethods, refreshParkingSessions } from './fetchParkingData';
import { readSessionState } from './readSessionState';

interface Charge {
  methodId: string;
  isAnswered: boolean;
  answer: Promise<void>;
}

/** The latest charge that was asked for, by session. */
const charges = new Map<string, Charge>();

/**
 * Whether a session may be charged once more. What came of the former charge only the session tells, once it is answered:
 * it may be paid by now, whatever the list shows that the visitor came from. A charge that is under way is given a moment;
 * then another method may take its place, but the same one would be charged twice.
 */
const mayChargeAfter =
  (former: Charge, sessionId: string, methodId: string): StoreTask<Promise<boolean>> =>
  async (dispatch) => {
    await former.answer;
    const { isSuccessful, state } = await askRepeatedly(
      () => dispatch(readSessionState(sessionId)),
      (answer) => answer.isSuccessful && answer.state !== ParkingSessionState.WAITING_PAYMENT,
    );
    if (!isSuccessful || state === ParkingSessionState.FINNISHED) return false;
    return state !== ParkingSessionState.WAITING_PAYMENT || former.methodId !== methodId;
  };

/**
 * Asks the back end to charge a session again. Only the session itself tells later what came of it. While a method is
 * being charged, the same one is not charged a second time; another one has its turn after it.
 */
export const paySession =
  (sessionId: string | undefined, method: VisitorPaymentMethod): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { uuid: methodId } = method;
    const former = charges.get(sessionId ?? '');
    const isBeingCharged = former?.methodId === methodId && !former.isAnswered;
    if (sessionId && !isBeingCharged) {
      const ask = async () => {
        if (former && !(await dispatch(mayChargeAfter(former, sessionId, methodId)))) return;
        await smartParkingService.retryPayment({ parkingUuid: sessionId, paymentMethodUuid: methodId });
      };
      const charge: Charge = { methodId, isAnswered: false, answer: ask() };
      charges.set(sessionId, charge);
      await charge.answer;
      charge.isAnswered = true;
    }
    void dispatch(refreshParkingSessions());
  };

/** Opens the wait in which an unpaid session is paid; without a usable method, the form for a new one. */
export const startPayment =
  (sessionId: string, session: ParkingSession): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const isKnown = SmartParkingSelectors.paymentMethods(getState()) !== undefined;
    if (!isKnown && !(await dispatch(underLoading(fetchVisitorPaymentMethods())))) {
      dispatch(showGenericErrorDialog());
      return;
    }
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
