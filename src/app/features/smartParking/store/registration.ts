/*
 * Carries a first registration from the filled-in form to the approval of its payment method, and
 * finds it again when it was broken off. `startRegistration` checks the plate, creates the method,
 * saves the form on the device and hands plate and billing data to the next screen as route
 * parameters, since neither is registered here. `readUnfinishedRegistration` later rebuilds the
 * same data from the saved form and the store.
 */
import { navigateSmartParkingMBWay } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { isRefused } from '@/services/apiResponse';
import { isSameEmail } from '@/services/texts';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { UserSmartParkingDataRegister } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserSelectors } from '@/store/user/userSlice';

import type { BillingData } from '../routeParams';
import { findCountry } from '../services/countryOptions';
import {
  type DefaultBilling,
  emptyForm,
  type RegistrationForm,
  restoreForm,
  toBillingData,
  toLicensePlateData,
  toSavedRegistration,
} from '../services/registrationForm';
import { smartParkingService } from '../services/smartParkingService';
import { findVisitor } from './findVisitor';
import { createPaymentMethod, openCardForm, showMethodRefused } from './newPaymentMethod';

/** What this visitor typed before, if the payment method was never approved; never what another account typed. */
export const readSavedRegistration =
  (): StoreTask<Promise<UserSmartParkingDataRegister | null>> => async (_dispatch, getState) => {
    const saved = await LocalStorage.getUserSmartParkingDataRegister();
    // A record without an email counts as the visitor's own. With nothing saved the test passes as
    // well, and null is returned.
    const isOwn = saved?.userEmail === undefined || isSameEmail(saved.userEmail, UserSelectors.user(getState())?.email);
    return isOwn ? saved : null;
  };

/**
 * Used both when the form is sent off and when it is restored, so that both build the billing data
 * from the same defaults.
 */
const getDefaultBilling = (state: RootState): DefaultBilling => ({
  name: getText(state, 'smart_parking_default_billing_data_name'),
  vatNumber: getText(state, 'smart_parking_default_billing_data_vat_number'),
});

interface UnfinishedRegistration {
  form: RegistrationForm;
  /** Absent for who has billing data already. */
  billingData?: BillingData;
}

/**
 * A first registration whose payment method may be approved by now while its car is still missing: the phone closed the app
 * meanwhile, or the car park could not take the car.
 */
export const readUnfinishedRegistration =
  (): StoreTask<Promise<UnfinishedRegistration | null>> => async (dispatch, getState) => {
    const saved = await dispatch(readSavedRegistration());
    const state = getState();
    const user = UserSelectors.user(state);
    // Plates that are not loaded look the same as no plates here, so the store should hold the
    // fetched plates before this is asked.
    if (!saved || !user || SmartParkingSelectors.licensePlates(state)?.length) return null;
    const country = findCountry(getText(state, 'smart_parking_register_data_screen_country_code'));
    const form = restoreForm(emptyForm(country, user), saved);
    // Any billing data in the store is enough to leave `billingData` out, so that no second set is
    // handed on.
    if (SmartParkingSelectors.billingData(state)?.length) return { form };
    const visitorId = QUVASelectors.visitor(state)?.uuid ?? '';
    return { form, billingData: toBillingData(form, visitorId, user, getDefaultBilling(state)) };
  };

/**
 * Sends a first registration off: the plate is checked and the payment method created. Car and invoices are registered
 * when the visitor has approved the method. False when the plate may not be registered.
 */
export const startRegistration =
  (form: RegistrationForm): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Taken before anything is awaited, so it belongs to the moment of sending off and not to the
    // time after the requests below.
    const wayBack = returnHere();
    const user = UserSelectors.user(getState());
    const visitor = await dispatch(findVisitor());
    if (!user || !visitor) {
      dispatch(showGenericErrorDialog());
      // True although nothing was sent: false is kept for a plate that may not be registered, and
      // this failure has already been told in a dialog.
      return true;
    }

    const { uuid: visitorId } = visitor;
    const licensePlateData = toLicensePlateData(form, visitorId);
    const { plateNumber, countryCode } = licensePlateData;
    const check = await smartParkingService.checkPlateAvailability({ visitorId, plateNumber, countryCode });
    // Has to come before the general failure check, which would otherwise turn a refused plate
    // into the generic dialog and a result of true.
    if (isRefused(check)) return false;
    if (!check.isSuccessful) {
      dispatch(showGenericErrorDialog());
      return true;
    }

    // Read anew after the requests, so that texts and the chosen payment type are current; `user`
    // is still the one from the start.
    const state = getState();
    const defaults = getDefaultBilling(state);
    const billingData = toBillingData(form, visitorId, user, defaults);
    const type = QUVASelectors.visitorPaymentMethodType(state);
    const prefix = form.prefixCountry?.phone_prefix ?? '';
    const { phoneNumber } = form;
    const method = await dispatch(createPaymentMethod({ visitorId, type, countryCode: prefix, phoneNumber }));
    // For MB WAY a lost answer has been searched for by now, so no method means that it was
    // refused or could not be found.
    if (!method) {
      dispatch(showMethodRefused(true));
      return true;
    }

    // Saved only once a method exists, because that is when an approval may be left unfinished.
    // Nobody waits for the write, so a failing device store does not hold up the approval.
    void attempt(LocalStorage.setUserSmartParkingDataRegister(toSavedRegistration(form, type, user, defaults)));
    const purpose = { ...wayBack, fromRegister: true, licensePlateData, billingData };
    if (type === PaymentMethodType.CREDIT_CARD) {
      // Opens nothing if the method came without its form context or transaction id; the result is
      // still true.
      openCardForm(method, purpose);
    } else {
      navigateSmartParkingMBWay({
        ...purpose,
        quvaConfigType: QUVAConfigType.SMART_PARKING,
        phone: `${prefix} ${phoneNumber}`,
        paymentMethodResponse: method,
      });
    }
    return true;
  };
