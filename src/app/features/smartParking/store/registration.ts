import { navigateSmartParkingMBWay } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { isSameEmail } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { UserSmartParkingDataRegister } from '@/store/smartParking/parkingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserSelectors } from '@/store/user/userSlice';

import type { RegistrationForm } from '../services/registrationForm';
import { toBillingData, toLicensePlateData, toSavedRegistration } from '../services/registrationForm';
import { smartParkingService } from '../services/smartParkingService';
import { findVisitor } from './findVisitor';
import { createPaymentMethod, openCardForm, showMethodRefused } from './newPaymentMethod';

/** What this visitor typed before, if the payment method was never approved; never what another account typed. */
export const readSavedRegistration =
  (): StoreTask<Promise<UserSmartParkingDataRegister | null>> => async (_dispatch, getState) => {
    const saved = await LocalStorage.getUserSmartParkingDataRegister();
    const isOwn = saved?.userEmail === undefined || isSameEmail(saved.userEmail, UserSelectors.user(getState())?.email);
    return isOwn ? saved : null;
  };

/**
 * Sends a first registration off: the plate is checked and the payment method created. Car and invoices are registered
 * when the visitor has approved the method. Tells whether the plate may be registered.
 */
export const startRegistration =
  (form: RegistrationForm): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const wayBack = returnHere();
    const user = UserSelectors.user(getState());
    const visitor = await dispatch(findVisitor());
    if (!user || !visitor) {
      dispatch(showGenericErrorDialog());
      return true;
    }

    const { uuid: visitorId } = visitor;
    const licensePlateData = toLicensePlateData(form, visitorId);
    const { plateNumber, countryCode } = licensePlateData;
    const { isSuccessful } = await smartParkingService.checkPlateAvailability({ visitorId, plateNumber, countryCode });
    if (!isSuccessful) return false;

    const state = getState();
    const defaults = {
      name: getText(state, 'smart_parking_default_billing_data_name'),
      vatNumber: getText(state, 'smart_parking_default_billing_data_vat_number'),
    };
    const billingData = toBillingData(form, visitorId, user, defaults);
    const type = QUVASelectors.visitorPaymentMethodType(state);
    const prefix = form.prefixCountry?.phone_prefix ?? '';
    const { phoneNumber } = form;
    const method = await createPaymentMethod({ visitorId, type, countryCode: prefix, phoneNumber });
    if (!method) {
      dispatch(showMethodRefused(true));
      return true;
    }

    void attempt(LocalStorage.setUserSmartParkingDataRegister(toSavedRegistration(form, type, user, defaults)));
    const purpose = { ...wayBack, fromRegister: true, licensePlateData, billingData };
    if (type === PaymentMethodType.CREDIT_CARD) {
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
