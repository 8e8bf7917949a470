/*
 * Waits for an approval given on the phone and then leads to the matching result. Depending on the
 * route's parameters it either follows the state of a new payment method or leaves the checks to
 * the payment of a stay; the same countdown serves both. For a method, an active state first
 * completes what the approval was needed for and only then yields the step to the result.
 * Cancelling ends the flow with the parameters the screen was opened with.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { type PaymentStanding, usePaymentWait } from '@/components/payment/usePaymentWait';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateSmartParkingPaymentMethodSuccess } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { PaymentMethodState, PaymentMethodType } from '@/store/quva/paymentTypes';

import { ParkingPaymentWait } from '../components/ParkingPaymentWait';
import { useSessionPayment } from '../components/useSessionPayment';
import { completeApprovedMethod, showApprovedMethod } from '../store/approvedMethod';
import { endFlow } from '../store/endFlow';
import { readMethodState } from '../store/readMethodState';

const failureKeys = {
  title: 'smart_parking_mbway_modal_title',
  description: 'smart_parking_mbway_modal_subtitle',
  again: 'smart_parking_mbway_modal_button_label',
  otherMethod: 'smart_parking_mbway_modal_try_again_button_label',
};

/** Waits while the visitor approves something in MB WAY: a new payment method, or the payment of a stay. */
const SmartParkingMBWayScreen = () => {
  const params = useScreenParams<'SmartParkingMBWay'>();
  const {
    quvaConfigType,
    phone,
    paymentMethodResponse: method,
    fromRegister,
    licensePlateData,
    billingData,
    parkingSessionUuid,
    retryPayment = false,
    refreshMethodPayment,
    navigationCallbackKey,
    navigationCallbackParams,
  } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  // Decides the waiting time, the picture and, in part, the note; whether a method or a payment is
  // being checked depends on the retry flag instead.
  const isForNewMethod = quvaConfigType === QUVAConfigType.SMART_PARKING;
  // In seconds: ten minutes for a new method, five otherwise.
  const total = isForNewMethod ? 600 : 300;

  // What each outcome passes on to the result, so that it can find the way back. The refresh flag
  // changes its name on the way.
  const result = {
    navigationCallbackKey,
    navigationCallbackParams,
    fromRegister,
    refreshPayment: refreshMethodPayment,
  };

  const completion = useRef<Promise<void>>(undefined);
  /** Every further check finds the method approved once more: nothing may be registered or paid twice. */
  const complete = () => {
    // The old method is handed on as the one to replace only in a refresh. The assignment
    // dispatches only while the ref is empty: a second check during or after the first gets the
    // same promise. A ref keeps it across renders without causing one.
    const replacement = refreshMethodPayment ? method : undefined;
    const purpose = { fromRegister, licensePlateData, billingData, parkingSessionUuid };
    completion.current ??= dispatch(completeApprovedMethod({ ...purpose, replacement }));
    return completion.current;
  };

  const showApproval = () => {
    const approval = { ...result, quvaConfigType, licensePlateData, billingData };
    void dispatch(showApprovedMethod(PaymentMethodType.MBWAY, approval));
  };

  const showRefusal = () => navigateSmartParkingPaymentMethodSuccess({ success: false, ...result });

  const showUnconfirmed = () =>
    navigateSmartParkingPaymentMethodSuccess({ success: false, isUnconfirmed: true, ...result });

  // Translates the method's state into a standing: active gives the approval, cancelled the
  // refusal, and any other state keeps the wait open. A failed read is unknown, not a refusal, as
  // the method may have been approved. The navigation functions are returned, not called, which
  // leaves the moment of leaving to the wait.
  const checkMethod = async (): Promise<PaymentStanding> => {
    if (!method) return 'open';
    const { isSuccessful, state } = await dispatch(readMethodState(method.uuid));
    if (!isSuccessful) return 'unknown';
    if (state === PaymentMethodState.ACTIVE) {
      await complete();
      return showApproval;
    }
    return state === PaymentMethodState.CANCELED ? showRefusal : 'open';
  };

  const approval = { check: checkMethod, onTimeOut: showRefusal, onUnknown: showUnconfirmed };
  // Called on every render, since hooks may not be conditional; the wanted flag tells it whether
  // it is needed, and the next line picks its result or the approval's.
  const payment = useSessionPayment({ ...params, isWanted: retryPayment, failureKeys });
  const wait = usePaymentWait({ seconds: total, ...(retryPayment ? payment : approval) });

  // False when neither case applies, and then no note is shown. A refresh or retry takes
  // precedence over the text for a new method.
  const noteKey =
    refreshMethodPayment || retryPayment
      ? 'smart_parking_quva_booking_mb_way_screen_description_3_label'
      : isForNewMethod && 'smart_parking_quva_booking_mb_way_screen_description_2_label';

  return (
    <ParkingPaymentWait
      note={noteKey ? text(noteKey) : undefined}
      onCancel={() => dispatch(endFlow(params))}
      picture={isForNewMethod ? Images.imgMBWayAuthorized : Images.imgMBWay}
      pictureSize={isForNewMethod ? styles.widePicture : styles.picture}
      total={total}
      wait={wait}
    >
      <AppText style={styles.description}>{text('quva_booking_mb_way_screen_description_1_label')}</AppText>
      <AppText style={styles.phone}>{phone}</AppText>
    </ParkingPaymentWait>
  );
};

export default SmartParkingMBWayScreen;

const styles = StyleSheet.create({
  widePicture: { width: 200, height: 100 },
  picture: { width: 56, height: 67 },
  description: { ...textStyles.lead, textAlign: 'center' },
  phone: { ...textStyles.notice, textAlign: 'center' },
});
