import { useEffect, useEffectEvent } from 'react';

import type { PaymentOutcome } from '@/components/payment/usePaymentWait';
import {
  navigateSmartParkingPaymentMethodSuccess,
  navigateSmartParkingRefreshPaymentMethod,
} from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppDispatch } from '@/store/hooks';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { smartParkingService } from '../services/smartParkingService';
import { getParkingServiceId, refreshParkingSessions } from '../store/fetchParkingData';
import { paySession } from '../store/paySession';

interface SessionPayment extends NavigationCallback {
  /** False where the wait is for something else. */
  isWanted?: boolean;
  quvaConfigType?: string;
  parkingSessionUuid?: string;
  itemData?: ParkingSession;
  paymentMethodResponse?: VisitorPaymentMethod;
  /** Text keys of the question that follows a refused payment. */
  failureKeys: Record<'title' | 'description' | 'again' | 'otherMethod', string>;
}

/** How the session stands at the back end; nothing when that cannot be told. */
const readSessionState =
  (sessionId?: string): StoreTask<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const visitorId = QUVASelectors.visitor(getState())?.uuid ?? '';
    const serviceId = getParkingServiceId(getState());
    const { isSuccessful, data } = await smartParkingService.getParkingSessions({ serviceId, visitorId });
    return isSuccessful && visitorId ? data?.find(({ uuid }) => uuid === sessionId)?.state : undefined;
  };

/** Charges an unpaid session as soon as its wait opens, and gives what `usePaymentWait` needs to follow it. */
export const useSessionPayment = ({
  isWanted = true,
  quvaConfigType,
  parkingSessionUuid,
  itemData,
  paymentMethodResponse: method,
  failureKeys,
  ...callback
}: SessionPayment) => {
  const dispatch = useAppDispatch();

  const pay = useEffectEvent(() => {
    if (isWanted && method) void dispatch(paySession(parkingSessionUuid, method));
  });

  const methodId = method?.uuid;
  useEffect(() => {
    pay();
  }, [methodId, parkingSessionUuid]);

  const payAgain = () => {
    dispatch(hideDialog());
    if (method) void dispatch(paySession(parkingSessionUuid, method));
  };

  /** The form for another method takes the place of this wait, which would otherwise come back with what it knew. */
  const chooseOtherMethod = () => {
    dispatch(hideDialog());
    navigationService.goBack();
    navigateSmartParkingRefreshPaymentMethod({ parkingSessionUuid: parkingSessionUuid ?? '', item: itemData });
  };

  /** The visitor stays, and a payment that comes through late is still seen. */
  const showFailure = (): true => {
    dispatch((_dispatch, getState) => {
      const state = getState();
      if (DialogSelectors.isShowingDialog(state)) return;
      dispatch(
        showMessageDialog(
          getText(state, failureKeys.title),
          getText(state, failureKeys.description),
          getText(state, failureKeys.again),
          payAgain,
          getText(state, failureKeys.otherMethod),
          chooseOtherMethod,
        ),
      );
    });
    return true;
  };

  const showSuccess = () => {
    dispatch(hideDialog());
    navigateSmartParkingPaymentMethodSuccess({
      ...callback,
      success: true,
      refreshPayment: true,
      quvaConfigType,
      retryPayment: true,
    });
    void dispatch(refreshParkingSessions());
  };

  const check = async (): Promise<PaymentOutcome | undefined> => {
    if (!method) return undefined;
    const state = await dispatch(readSessionState(parkingSessionUuid));
    if (state === ParkingSessionState.FINNISHED) return showSuccess;
    if (state !== ParkingSessionState.PAYMENT_FAILED) return undefined;
    await dispatch(refreshParkingSessions());
    return showFailure;
  };

  return { check, showFailure };
};
