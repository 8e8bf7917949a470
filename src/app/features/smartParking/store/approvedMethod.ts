import { isRetailCardOffered } from '@/features/retailCard/services/isRetailCardOffered';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateSmartParkingPaymentMethodSuccess } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import type { PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import type { PaymentMethodPurpose } from '../routeParams';
import { smartParkingService } from '../services/smartParkingService';
import { refreshParkingData } from './fetchParkingData';
import { paySession } from './paySession';
import { storeRegisterState } from './registerState';

interface ApprovedMethod extends PaymentMethodPurpose {
  /** The method that a session is to be paid with again, if that is what it was added for. */
  replacement?: VisitorPaymentMethod;
}

type ApprovalResult = Omit<ParamsOf<'SmartParkingPaymentMethodSuccess'>, 'success' | 'paymentMethodName'>;

/** Registers the car that waited for its payment method, and who gets its invoices. */
const createRegistrationData =
  ({ fromRegister, licensePlateData, billingData }: PaymentMethodPurpose): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (!fromRegister || !licensePlateData || !billingData) return;
    const { uuid: visitorId, plateNumber, countryCode, name } = licensePlateData;
    const plate = await smartParkingService.createVisitorLicensePlates({ visitorId, plateNumber, countryCode, name });
    if (!plate.isSuccessful || !plate.data) {
      // The visitor would drive in and find the barrier closed. What was typed is kept for another try.
      dispatch(showGenericErrorDialog());
      return;
    }
    void LocalStorage.removeUserSmartParkingDataRegister();
    const { uuid, ...data } = billingData;
    await smartParkingService.createVisitorBillingProfiles({ visitorId: uuid, data });
  };

/** Carries out what a new payment method was added for. Runs once for each method; the next screen does not wait for it. */
export const completeApprovedMethod =
  ({ replacement, ...purpose }: ApprovedMethod): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (purpose.fromRegister) dispatch(storeRegisterState(true));
    if (replacement) void dispatch(paySession(purpose.parkingSessionUuid, replacement));
    await dispatch(createRegistrationData(purpose));
    // Only now do the lists hold the new car.
    await dispatch(refreshParkingData());
  };

/** Tells that the method is approved; after a first registration the visitor may add a retail card first. */
export const showApprovedMethod =
  (
    paymentMethodName: `${PaymentMethodType}`,
    { licensePlateData, ...result }: Pick<PaymentMethodPurpose, 'licensePlateData'> & ApprovalResult,
  ): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const isAskedForCard =
      result.fromRegister === true &&
      isRetailCardOffered(getState()) &&
      (await dispatch(
        runFeatureTask('associateRetailCard', {
          licensePlate: licensePlateData?.plateNumber,
          paymentMethod: paymentMethodName,
        }),
      ));
    if (!isAskedForCard) navigateSmartParkingPaymentMethodSuccess({ success: true, paymentMethodName, ...result });
  };
