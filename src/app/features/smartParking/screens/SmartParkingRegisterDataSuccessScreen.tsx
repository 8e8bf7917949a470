import { useEffect } from 'react';

import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { navigateMain, navigateSmartParkingDashboard } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { ResultFrame } from '../components/ResultFrame';
import { methodNameKey } from '../services/paymentMethods';

const leave = () => {
  navigateMain(true);
  return true;
};

/** Closes a first registration that went by the retail card. */
const SmartParkingRegisterDataSuccessScreen = () => {
  const { licensePlate, paymentMethod, rovantaCard } = useScreenParams<'SmartParkingRegisterDataSuccess'>();
  const dispatch = useAppDispatch();
  const text = useText();

  useEffect(() => {
    // The account knows by now whether it has a card.
    void dispatch(runUnseenFeatureTask('fetchUserData'));
  }, [dispatch]);

  const registered = fillPlaceholders(text('smart_parking_register_data_success_screen_description'), {
    // As the list of cars shows it, however it was typed.
    licensePlate: licensePlate?.toUpperCase(),
  });
  const card = rovantaCard ? text('smart_parking_add_rovanta_card_success') : '';

  return (
    <>
      {/* Below lies the question for a code that has done its work. */}
      {rovantaCard && <AndroidBackHandlerWithNavigationListener onBackPress={leave} />}
      <ResultFrame
        isSuccess
        label={text('smart_parking_register_data_success_screen_congratulations_label')}
        title={text('smart_parking_register_data_success_screen_title')}
        description={`${registered} ${text(methodNameKey(paymentMethod))}. ${card}`}
        onContinuePress={() => navigateSmartParkingDashboard({ fromRegister: true })}
      />
    </>
  );
};

export default SmartParkingRegisterDataSuccessScreen;
