/*
 * Draws the full-width button that dispatches scanReceipt for the given campaign, with its second
 * argument set to true.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { scanReceipt } from '../store/campaigns';

/** Leads into a levels campaign, by its introduction. Lies under the page, across its width. */
export const StartCampaignButton = ({ campaignId }: { campaignId: string }) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  // The bottom inset is added to both height and padding, so the label keeps its place within the
  // default height. An inset of 34 makes the button 34 taller and pads those 34 away.
  return (
    <ActionButton
      color={Colors.victoria}
      label={text('scan_receipts_levels_campaign_screen_button')}
      onPress={() => void dispatch(scanReceipt(campaignId, true))}
      style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
    />
  );
};

const styles = StyleSheet.create({
  button: { borderRadius: 0, paddingVertical: 0 },
});
