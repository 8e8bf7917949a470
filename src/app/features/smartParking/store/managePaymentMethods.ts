/*
 * Lets the visitor change the default payment method, delete one, look again at a suspended one or
 * add a card. The first two share one path: call the back end, then fetch the whole list anew, so
 * the store is not edited by hand and shows what the back end holds. Adding a card goes through
 * `createPaymentMethod` and leaves the rest to the card form.
 */
import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import type { APIResponse } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorPaymentMethods } from './fetchParkingData';
import { findVisitor } from './findVisitor';
import { createPaymentMethod, openCardForm } from './newPaymentMethod';

/** Changes one method and shows the list as it then is; what was refused is told. */
const changeMethod =
  (call: (method: { visitorId: string; uuid: string }) => Promise<APIResponse>, errorKey: string) =>
  (uuid: string): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const visitorId = QUVASelectors.visitor(getState())?.uuid;
    if (!visitorId) return;
    // The service method arrives as a bare function and is called without its object, so whatever
    // is passed to `changeMethod` must not depend on `this`.
    const { isSuccessful, data } = await call({ visitorId, uuid });
    // Success without data counts as a failure too: the error is shown and the list is not
    // fetched.
    if (isSuccessful && data) await dispatch(fetchVisitorPaymentMethods());
    else dispatch(showErrorDialog(null, getText(getState(), errorKey)));
  };

export const chooseDefaultMethod = changeMethod(
  smartParkingService.makeDefaultPaymentMethod,
  'smart_parking_payment_method_screen_default_payment_error',
);

export const deleteMethod = changeMethod(
  smartParkingService.deletePaymentMethod,
  'smart_parking_payment_method_screen_delete_error',
);

/** Only the bank can lift a suspension: the visitor learns so, and can look whether it has. */
export const showReactivateMessage = (): StoreTask<void> => (dispatch, getState) => {
  const text = (key: string) => getText(getState(), `smart_parking_payment_method_screen_reactive_dialog_${key}`);
  // The dialog is closed first and the fetch is not awaited, so the visitor does not wait for the
  // answer behind an open dialog.
  const refresh = () => {
    dispatch(hideDialog());
    void dispatch(fetchVisitorPaymentMethods());
  };
  dispatch(showMessageDialog(text('title'), text('description'), text('button_label'), refresh));
};

/** Opens the form for a new card. */
export const addCard = (): StoreTask<Promise<void>> => async (dispatch) => {
  const visitor = await dispatch(findVisitor());
  if (!visitor) return;
  const type = PaymentMethodType.CREDIT_CARD;
  // The country code and phone number only satisfy the type; for a card, `createPaymentMethod`
  // sends the visitor id alone.
  const method = await dispatch(
    createPaymentMethod({ visitorId: visitor.uuid, type, countryCode: '', phoneNumber: '' }),
  );
  if (method) openCardForm(method);
};
