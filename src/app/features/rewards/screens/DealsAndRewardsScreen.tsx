/*
 * Shows the rewards tab of a signed-in visitor: the benefits on top and the missions below, in one
 * scrolling page that can be pulled down to renew. A pull fetches the coupons into the store and
 * raises a counter that is handed to the mission box. The box also gets the same renew function,
 * so a renewal started from there takes the same path as a pull.
 */
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { userSession } from '@/features/userAuth/store/userSession';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { MissionBox } from '../components/MissionBox';
import { VisitorBenefits } from '../components/VisitorBenefits';

/** What a signed-in visitor has collected and can choose from. */
const DealsAndRewardsScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Guards the content only: the bar and the header stay when the visitor signs out, while the
  // benefits and the mission box are unmounted and lose their local state.
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const { isBannerShown, statusBarColor } = useLoyaltyBannerState();
  // Just a signal: its value means nothing, but a changed one tells the mission box to renew.
  const [renewal, setRenewal] = useState(0);

  const renew = () => {
    // Counting from the previous value lets two calls in the same render both count, 0 to 2, where
    // a plain renewal + 1 would end at 1.
    setRenewal((count) => count + 1);
    // Not awaited: renew returns at once, and the pull indicator has nothing to wait for, as
    // refreshing stays false.
    void dispatch(userSession.fetchUserCoupons());
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={statusBarColor} />
      <ScrollView
        // The places that wait tell by themselves that they do.
        refreshControl={<RefreshControl onRefresh={renew} refreshing={false} tintColor={Colors.white1} />}
        showsVerticalScrollIndicator={false}
      >
        <HeaderBar
          backgroundColor={Colors.transparent}
          style={isBannerShown && styles.headerUnderBanner}
          title={text('deals_and_rewards_screen_header_label')}
        />
        {isSignedIn && (
          <View style={styles.content}>
            <VisitorBenefits />
            <MainContentTabSectionTitle
              style={styles.title}
              titleColor={Colors.gray100}
              titleLabel={text('deals_and_rewards_screen_section_title')}
            />
            <MissionBox onRenew={renew} renewal={renewal} />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

export default DealsAndRewardsScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  // The banner keeps clear of the status bar already.
  headerUnderBanner: { paddingTop: 0 },
  content: { padding: SIDE_MARGIN, paddingBottom: gaps.far },
  title: { marginTop: gaps.wide, marginBottom: gaps.tight, marginHorizontal: 0 },
});
