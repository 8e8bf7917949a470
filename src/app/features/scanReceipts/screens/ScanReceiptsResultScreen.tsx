import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateMain, navigateScanReceiptsHistory } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findAppCampaign } from '../store/campaigns';
import { scanAgain } from '../store/scanAgain';

const results = new Map([
  ['success', { animation: Animations.check, texts: 'scan_receipts_result_screen_success' }],
  ['success_to_validade', { animation: Animations.clock, texts: 'scan_receipts_result_screen_success_to_validate' }],
  ['error', { animation: Animations.error, texts: 'scan_receipts_result_screen_error' }],
]);

const SETTLING_TIME = 100;

const leave = () => {
  navigateMain(true);
  return true;
};

/** How the confirmation of a receipt ended, and the ways on. */
const ScanReceiptsResultScreen = () => {
  const { type } = useScreenParams<'ScanReceiptsResult'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const campaignConfig = useAppSelector(findAppCampaign);
  const result = results.get(type);

  return (
    <View style={[styles.screen, { paddingBottom: bottom + gaps.near }]}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingTop: top + 120 }]}>
        <LoopingAnimation source={result?.animation ?? Animations.error} style={styles.animation} />
        <AppText accessibilityRole="header" style={styles.message}>
          {result && text(`${result.texts}_message_label`)}
        </AppText>
        <AppText style={styles.title}>{result && text(`${result.texts}_title_label`)}</AppText>
      </ScrollView>
      <MainButton
        label={text('scan_receipts_result_screen_new_scan_label')}
        onPress={() => campaignConfig && void dispatch(scanAgain(campaignConfig.campaign_id, SETTLING_TIME))}
      />
      <MainButton
        label={text('scan_receipts_result_screen_histoty_button_label')}
        look="outlined"
        onPress={() => campaignConfig && navigateScanReceiptsHistory({ campaignConfig })}
      />
      <MainButton label={text('scan_receipts_result_screen_button')} look="plain" onPress={leave} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: gaps.near, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: gaps.normal },
  animation: { width: 92, height: 92 },
  message: { ...textStyles.title, marginTop: gaps.far, textAlign: 'center' },
  title: { ...textStyles.lead, marginTop: gaps.near, textAlign: 'center' },
});

export default ScanReceiptsResultScreen;
