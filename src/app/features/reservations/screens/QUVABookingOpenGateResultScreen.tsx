import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { storeCarLocationCommonStyles } from '@/features/carLocation/components/storeCarLocationCommonStyles';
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
  const { bottom } = useSafeAreaInsets();
  const outcome = success === undefined ? undefined : success ? 'success' : 'error';

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <View style={styles.content}>
        <LoopingAnimation source={success ? Animations.check : Animations.error} style={styles.animation} />
        {outcome && (
          <View style={styles.texts}>
            <AppText accessibilityRole="header" style={storeCarLocationCommonStyles.title}>
              {text(`quva_meeting_pods_open_gate_${outcome}_message`)}
            </AppText>
            <AppText style={storeCarLocationCommonStyles.description}>
              {text(`quva_meeting_pods_open_gate_${outcome}_description`)}
            </AppText>
          </View>
        )}
      </View>
      <View style={[styles.buttons, { paddingBottom: bottom + gaps.normal }]}>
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
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gaps.far },
  animation: { width: 96, height: 96 },
  texts: { gap: gaps.near },
  buttons: { gap: gaps.tight },
});

export default QUVABookingOpenGateResultScreen;
