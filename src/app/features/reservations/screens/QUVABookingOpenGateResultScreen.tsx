/*
 * Tells the visitor how an attempt to open something ended and offers the next step. After a
 * success the one button leads to the main screen. Otherwise a second button runs the callback
 * named in the route parameters, which starts another try.
 */
import { MainButton } from '@/components/buttons/MainButton';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import { navigateMain } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

/** Whether a barrier or a lock has opened. */
const QUVABookingOpenGateResultScreen = () => {
  const { navigationCallbackKey, navigationCallbackParams, success } = useScreenParams<'QUVABookingOpenGateResult'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Three-valued on purpose: true and false pick the matching texts, while an undefined `success`
  // leaves title and description out. The animation and the buttons treat undefined like false, so
  // trying again is still offered.
  const outcome = success === undefined ? undefined : success ? 'success' : 'error';

  return (
    <ResultScreen
      animation={success ? Animations.check : Animations.error}
      description={outcome && text(`quva_meeting_pods_open_gate_${outcome}_description`)}
      title={outcome && text(`quva_meeting_pods_open_gate_${outcome}_message`)}
    >
      {!success && (
        <MainButton
          label={text('quva_booking_result_screen_try_again_button')}
          onPress={() => dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams))}
        />
      )}
      <MainButton
        label={text('quva_booking_result_screen_dismiss_button')}
        look={success ? 'outlined' : 'plain'}
        onPress={() => navigateMain(true)}
      />
    </ResultScreen>
  );
};

export default QUVABookingOpenGateResultScreen;
