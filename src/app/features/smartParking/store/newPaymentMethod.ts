import { navigateMain, navigateSmartParkingCreditCardPayment } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { smartParkingService } from '../services/smartParkingService';

interface NewMethod {
  visitorId: string;
  type: `${PaymentMethodType}`;
  /** For MB WAY: the dialling prefix with its "+", and the number. */
  countryCode: string;
  phoneNumber: string;
}

/** Asks for a new payment method, which the visitor then has to approve; nothing when it was refused. */
export const createPaymentMethod = async ({
  visitorId,
  type,
  countryCode,
  phoneNumber,
}: NewMethod): Promise<VisitorPaymentMethod | undefined> => {
  const { isSuccessful, data } = await (type === PaymentMethodType.CREDIT_CARD
    ? smartParkingService.createPaymentMethodCreditCard({ visitorId })
    : smartParkingService.createPaymentMethodMbway({ visitorId, countryCode, phoneNumber }));
  return isSuccessful && data ? data : undefined;
};

/** Opens the card form of a new method; without the values that it needs, nothing happens. */
export const openCardForm = (
  { uuid, authorization_info: authorization }: VisitorPaymentMethod,
  purpose: Omit<ParamsOf<'SmartParkingCreditCardPayment'>, 'formContext' | 'transactionId' | 'uuid'> = {},
): void => {
  const { form_context: formContext, transaction_id: transactionId } = authorization ?? {};
  if (formContext && transactionId) {
    navigateSmartParkingCreditCardPayment({ formContext, transactionId, uuid, ...purpose });
  }
};

/** Tells that a method could not be added; with `canLeave`, the visitor may also go home. */
export const showMethodRefused =
  (canLeave = false): StoreTask<void> =>
  (dispatch, getState) => {
    const text = (key: string) => getText(getState(), key);
    const leave = () => {
      dispatch(hideDialog());
      navigateMain(true);
    };
    dispatch(
      showMessageDialog(
        text('smart_parking_register_data_screen_redeem_error_title'),
        text('smart_parking_mbway_payment_error_message'),
        text('smart_parking_register_data_screen_redeem_error_button'),
        undefined,
        canLeave ? text('register_to_smart_parking_dialog_second_button') : undefined,
        leave,
      ),
    );
  };
