import { useEffect, useEffectEvent } from 'react';

import type { PaymentStanding } from '@/components/payment/usePaymentWait';
import {
  navigateSmartParkingPaymentMethodSuccess,
  navigateSmartParkingRefreshPaymentMethod,
} from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppDispatch } from '@/store/hooks';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { refreshParkingSessions } from '../store/fetchParkingData';
import { paySession } from '../store/paySession';
import { readSessionState } from '../store/readSessionState';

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

/** Tells that the session may still turn out paid, and offers no other charge. */
const showUnconfirmed = (): StoreTask<void> => (dispatch, getState) => {
  const text = (key: string) => getText(getState(), key);
  dispatch(
    showErrorDialog(
      text('smart_parking_payment_unconfirmed_title') || null,
      text('smart_parking_payment_unconfirmed_description') || null,
    ),
  );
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

  /** Only what the back end says is unpaid may be charged again: a payment can come through after its time. */
  const payAgain = async () => {
    const { state } = await dispatch(underLoading(readSessionState(parkingSessionUuid)));
    // The wait goes on under the question and may have seen the payment meanwhile.
    if (!dispatch((_dispatch, getState) => DialogSelectors.isShowingDialog(getState()))) return;
    if (state === ParkingSessionState.FINNISHED) {
      showSuccess();
    } else if (state === ParkingSessionState.PAYMENT_FAILED) {
      dispatch(hideDialog());
      if (method) void dispatch(paySession(parkingSessionUuid, method));
    } else {
      dispatch(showUnconfirmed());
    }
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
          () => void payAgain(),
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

  /** The visitor stays here too: the checks go on, and tell when the back end can be asked again. */
  const leaveOpen = (): true => {
    dispatch(showUnconfirmed());
    return true;
  };

  const check = async (): Promise<PaymentStanding> => {
    if (!method) return 'open';
    const { isSuccessful, state } = await dispatch(readSessionState(parkingSessionUuid));
    if (!isSuccessful) return 'unknown';
    if (state === ParkingSessionState.FINNISHED) return showSuccess;
    if (state !== ParkingSessionState.PAYMENT_FAILED) return 'open';
    await dispatch(refreshParkingSessions());
    return showFailure;
  };

  return { check, onTimeOut: showFailure, onUnknown: leaveOpen };
};
