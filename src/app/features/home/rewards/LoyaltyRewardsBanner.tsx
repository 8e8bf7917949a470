/*
 * Places the rewards content as a square panel under a title of its own. The side follows the
 * window's width, so the panel is resized when the window changes.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { Colors } from '@/constants/Colors';
import { useText } from '@/services/useText';

import { LoyaltyRewardsBannerContent } from './LoyaltyRewardsBannerContent';

/** The rewards programme as one section among others. */
export const LoyaltyRewardsBanner = () => {
  const text = useText();
  const { width } = useWindowDimensions();
  // The 40 is the panel's margin of 20 on both sides and has to change with it: a window 400 wide
  // gives a side of 360.
  const side = width - 40;

  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle
        titleColor={Colors.mineShaft1}
        titleLabel={text('loyalty_rewards_banner_header_label')}
      />
      <LoyaltyRewardsBannerContent style={[styles.panel, { width: side, height: side }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 20 },
  panel: { marginTop: 20, marginHorizontal: 20, borderRadius: 6 },
});
