/*
 * Presents the advantages of the rewards programme above a button that starts a scan. The wording
 * comes from the app's texts, the list from the translations configuration, and the campaign to
 * scan for from useRewardsCampaign.
 */
import { StyleSheet, View } from 'react-native';

import { type Advantage, AdvantagesList } from '@/components/landing/AdvantagesList';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';
import { startScanning, useRewardsCampaign } from './useRewardsCampaign';

/**
 * Being created once, it gives AdvantagesList the same array on each render; a literal in the
 * markup would be a new prop every time.
 */
const noAdvantages: readonly Advantage[] = [];

/** Explains the rewards programme and offers to scan a receipt for it. */
export const DealAndRewardsModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const campaign = useRewardsCampaign();
  // Returns the stored value as it is and leaves the list check to the markup. A fallback array
  // built in here would be new on each run and cause needless renders.
  const advantages = useAppSelector(
    (state) => ConfigSelectors.translationsConfig(state)?.deals_and_rewards_landing_page_screen_advantages_data,
  );

  // Without a campaign the press has no effect and the panel stays open. With one, hiding is
  // dispatched before the scan starts.
  const handlePress = () => {
    if (campaign) {
      dispatch(hideBaseModal());
      dispatch(startScanning(campaign));
    }
  };

  return (
    <PanelContent style={styles.content}>
      <View style={styles.texts}>
        <AppText style={styles.appName}>{text('deals_and_rewards_landing_page_screen_app_name')}</AppText>
        <AppText accessibilityRole="header" style={panelStyles.title}>
          {text('deals_and_rewards_landing_page_screen_advantages_title')}
        </AppText>
        <AppText style={panelStyles.description}>
          {text('deals_and_rewards_landing_page_screen_advantages_description')}
        </AppText>
      </View>
      <AdvantagesList advantagesData={Array.isArray(advantages) ? (advantages as Advantage[]) : noAdvantages} />
      <PanelButton
        style={styles.button}
        icon={Images.icScan}
        label={text('deals_and_rewards_landing_page_screen_scan_button_label')}
        onPress={handlePress}
      />
    </PanelContent>
  );
};

/**
 * The panel's side padding is removed so that the list gets the full width; the texts and the
 * button bring margins of 16 instead.
 */
const styles = StyleSheet.create({
  content: {
    paddingHorizontal: 0,
  },
  texts: {
    gap: 4,
    marginHorizontal: 16,
  },
  appName: {
    ...textStyles.caption,
    color: Colors.gray70,
  },
  button: {
    marginHorizontal: 16,
  },
});
