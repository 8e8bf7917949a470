/*
 * Shows the outcome of a receipt and offers three ways on: another scan, the history, or the main
 * screen. The `type` param selects animation and texts, and the campaign for the first two ways
 * comes from the params or, failing that, from the store.
 */
import { useWindowDimensions } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
import { navigateMain, navigateScanReceiptsHistory } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findAppCampaign } from '../store/campaigns';
import { scanAgain } from '../store/scanAgain';

/**
 * Keys must equal the `type` param letter for letter. The text prefix is stored beside each key
 * and not built from it, so the two can differ in spelling.
 */
const results = new Map([
  ['success', { animation: Animations.check, texts: 'scan_receipts_result_screen_success' }],
  ['success_to_validade', { animation: Animations.clock, texts: 'scan_receipts_result_screen_success_to_validate' }],
  ['error', { animation: Animations.error, texts: 'scan_receipts_result_screen_error' }],
]);

const SETTLING_TIME = 100;

/**
 * Shared by the last button and the Android back handler. By React Native's convention, true tells
 * the system that the back press has been dealt with; the button ignores it.
 */
const leave = () => {
  navigateMain(true);
  return true;
};

/** How the confirmation of a receipt ended, and the ways on. */
const ScanReceiptsResultScreen = () => {
  const { type, campaignConfig: ownCampaign } = useScreenParams<'ScanReceiptsResult'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Limits the top space: a window 600 high gets 90, and from 800 on it stays at 120.
  const { height } = useWindowDimensions();
  const appCampaign = useAppSelector(findAppCampaign);
  // The campaign passed in wins over the app's own. If neither exists, the scan and history
  // buttons do nothing when pressed, and only leaving still works.
  const campaignConfig = ownCampaign ?? appCampaign;
  // Undefined for an unknown type; the screen then falls back to the error animation and shows
  // neither title nor description.
  const result = results.get(type);

  return (
    <ResultScreen
      animation={result?.animation ?? Animations.error}
      description={result && text(`${result.texts}_title_label`)}
      pictureSize={92}
      title={result && text(`${result.texts}_message_label`)}
      // The three ways on leave low screens little room for the words.
      topSpace={Math.min(120, height * 0.15)}
    >
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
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
    </ResultScreen>
  );
};

export default ScanReceiptsResultScreen;
