import { isRetailCardOffered } from '@/features/retailCard/services/isRetailCardOffered';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateSmartParkingPaymentMethodSuccess } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { fillPlaceholders } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import type { PaymentMethodPurpose } from '../routeParams';
import { refreshParkingData } from './fetchParkingData';
import { paySession } from './paySession';
import { storeRegisterState } from './registerState';
import { isRegistered, registerVehicle } from './vehicles';

interface ApprovedMethod extends PaymentMethodPurpose {
  /** The method that a session is to be paid with again, if that is what it was added for. */
  replacement?: VisitorPaymentMethod;
}

type Approval = Pick<PaymentMethodPurpose, 'licensePlateData' | 'billingData'> &
  Omit<ParamsOf<'SmartParkingPaymentMethodSuccess'>, 'success' | 'paymentMethodName'>;

/**
 * Carries out what a new payment method was added for, once for each method. Ends when it is known whether the car that
 * waited for it is registered.
 */
export const completeApprovedMethod =
  ({
    replacement,
    fromRegister,
    licensePlateData,
    billingData,
    parkingSessionUuid,
  }: ApprovedMethod): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (fromRegister) dispatch(storeRegisterState(true));
    if (replacement) void dispatch(paySession(parkingSessionUuid, replacement));
    if (fromRegister && licensePlateData) await dispatch(registerVehicle(licensePlateData, billingData));
    // Only now do the lists hold the new car.
    void dispatch(refreshParkingData());
  };

/** The method works, but the visitor would drive in and find the barrier closed. */
const showVehicleMissing =
  (licensePlate: string, tryAgain: () => Promise<unknown>): StoreTask<void> =>
  (dispatch, getState) => {
    const text = (key: string) => getText(getState(), key);
    const description = text('smart_parking_vehicle_missing_dialog_description_label');
    dispatch(
      showMessageDialog(
        text('smart_parking_vehicle_missing_dialog_title_label') || text('generic_error_dialog_title_label'),
        fillPlaceholders(description, { licensePlate: licensePlate.toUpperCase() }) ||
          text('generic_error_dialog_description_label'),
        text('smart_parking_register_data_screen_redeem_error_button'),
        () => {
          dispatch(hideDialog());
          void tryAgain();
        },
      ),
    );
  };

/**
 * Tells that the method is approved; after a first registration the visitor may add a retail card first. A car that could
 * not be registered comes before that: trying again needs no other payment method.
 */
export const showApprovedMethod =
  (paymentMethodName: `${PaymentMethodType}`, approval: Approval): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const { licensePlateData, billingData, ...result } = approval;
    const showResult = () => navigateSmartParkingPaymentMethodSuccess({ success: true, paymentMethodName, ...result });

    if (result.fromRegister && licensePlateData && !isRegistered(getState(), licensePlateData.plateNumber)) {
      showResult();
      const tryAgain = async () => {
        await dispatch(underLoading(registerVehicle(licensePlateData, billingData)));
        await dispatch(showApprovedMethod(paymentMethodName, approval));
      };
      dispatch(showVehicleMissing(licensePlateData.plateNumber, tryAgain));
      return;
    }

    const isAskedForCard =
      result.fromRegister === true &&
      isRetailCardOffered(getState()) &&
      (await dispatch(
        runFeatureTask('associateRetailCard', {
          licensePlate: licensePlateData?.plateNumber,
          paymentMethod: paymentMethodName,
        }),
      ));
    if (!isAskedForCard) showResult();
  };
