import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ownWords } from '@/constants/ownWords';
import { _withAnalytics, navigateMain, navigateSmartParkingPaymentMethods } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { ResultFrame } from '../components/ResultFrame';
import { methodNameKey } from '../services/paymentMethods';
import { endFlow } from '../store/endFlow';
import { fetchVisitorPaymentMethods } from '../store/fetchParkingData';
import { handleSmartParkingNavigation } from '../store/handleSmartParkingNavigation';

/** Above the main tabs alone: what was filled in on the way is done with. */
const openDashboard = () =>
  navigationService.reset({
    index: 1,
    routes: [
      { name: 'Main', params: _withAnalytics(['main']) },
      { name: 'SmartParkingDashboard', params: _withAnalytics(['smart_parking_dashboard']) },
    ],
  });

/** Tells whether a payment method was approved or a stay was paid, and leads on from there. */
const SmartParkingPaymentMethodSuccessScreen = () => {
  const {
    success = false,
    isUnconfirmed,
    fromRegister,
    refreshPayment,
    retryPayment,
    paymentMethodName,
    ...callback
  } = useScreenParams<'SmartParkingPaymentMethodSuccess'>();
  const dispatch = useAppDispatch();
  const text = useText();

  const goOn = () => {
    void dispatch(fetchVisitorPaymentMethods());
    if (fromRegister && isUnconfirmed) {
      // Back at its form, the registration would make a second method beside one that may work by now.
      navigateMain();
      void dispatch(handleSmartParkingNavigation());
    } else if (!fromRegister && (!refreshPayment || isUnconfirmed)) {
      // The list is not open below then: Back would lead from it to this result, again and again.
      if (refreshPayment) openDashboard();
      navigateSmartParkingPaymentMethods();
    } else if (success) {
      openDashboard();
    } else {
      dispatch(endFlow(callback));
    }
  };

  const succeeded = retryPayment
    ? 'smart_parking_retry_payment_success'
    : 'smart_parking_mbway_payment_method_success_label';

  const result = isUnconfirmed
    ? {
        title: text('smart_parking_payment_method_unconfirmed_title') || text('generic_error_dialog_title_label'),
        description:
          text('smart_parking_payment_method_unconfirmed_description') ||
          text('generic_error_dialog_description_label'),
      }
    : {
        isSuccess: success,
        label: text(
          success
            ? 'smart_parking_register_data_success_screen_congratulations_label'
            : 'smart_parking_register_data_success_screen_error_label',
        ),
        title: text(success ? succeeded : 'smart_parking_mbway_payment_method_error_label'),
        description: paymentMethodName && ownWords.linkedPaymentMethod(text(methodNameKey(paymentMethodName))),
      };

  return (
    <>
      {/* What lies below has been done already. */}
      <AndroidBackHandlerWithNavigationListener
        onBackPress={() => {
          goOn();
          return true;
        }}
      />
      <ResultFrame {...result} onContinuePress={goOn} />
    </>
  );
};

export default SmartParkingPaymentMethodSuccessScreen;
