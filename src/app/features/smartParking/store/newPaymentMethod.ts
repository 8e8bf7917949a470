import { navigateMain, navigateSmartParkingCreditCardPayment } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { isAnswerLost } from '@/services/apiResponse';
import { askRepeatedly } from '@/services/askRepeatedly';
import { isSameId } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { PaymentMethodState, PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { smartParkingService } from '../services/smartParkingService';

interface NewMethod {
  visitorId: string;
  type: `${PaymentMethodType}`;
  /** For MB WAY: the dialling prefix with its "+", and the number. */
  countryCode: string;
  phoneNumber: string;
}

const usableStates: string[] = [PaymentMethodState.PENDING, PaymentMethodState.ACTIVE];

/** Looks for the method that a request with this number has made. */
const findNewMethod = async (
  visitorId: string,
  phoneNumber: string,
  known: Set<string>,
): Promise<VisitorPaymentMethod | undefined> => {
  const { isSuccessful, data } = await smartParkingService.fetchPaymentMethods({ visitorId });
  if (!isSuccessful) return undefined;
  return data?.find(
    ({ uuid, state, params }) =>
      !known.has(uuid) && usableStates.includes(state) && isSameId(params?.phone_number, phoneNumber),
  );
};

/** Ids of what was made before: whoever left the approval and tries again has methods that no list holds yet. */
const made = new Set<string>();

/** Asks for a new payment method, which the visitor then has to approve; nothing when it was refused. */
export const createPaymentMethod =
  ({ visitorId, type, countryCode, phoneNumber }: NewMethod): StoreTask<Promise<VisitorPaymentMethod | undefined>> =>
  async (_dispatch, getState) => {
    const listed = SmartParkingSelectors.paymentMethods(getState()) ?? [];
    const known = new Set([...made, ...listed.map(({ uuid }) => uuid)]);
    const isCard = type === PaymentMethodType.CREDIT_CARD;
    const result = await (isCard
      ? smartParkingService.createPaymentMethodCreditCard({ visitorId })
      : smartParkingService.createPaymentMethodMbway({ visitorId, countryCode, phoneNumber }));
    let method = (result.isSuccessful && result.data) || undefined;
    // Only the lost answer itself would have opened a card's form.
    if (!method && !isCard && (result.isSuccessful || isAnswerLost(result))) {
      method = await askRepeatedly(
        () => findNewMethod(visitorId, phoneNumber, known),
        (found) => found !== undefined,
      );
    }
    if (method) made.add(method.uuid);
    return method;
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
