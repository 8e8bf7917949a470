/*
 * Shows a header, a bar of tabs and the content of the selected tab. The list of tabs is worked
 * out once, at the first render, and everything after that refers to a tab by its index in it. A
 * content is mounted when its tab is first selected and is only hidden afterwards, so it keeps its
 * state. User data is fetched anew on mounting; the contents can follow it through the store,
 * while the tabs stay as they were.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors } from '@/constants/Colors';
import { userSession } from '@/features/userAuth/store/userSession';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useAppDispatch } from '@/store/hooks';

import { KuporaUserProfileLoyaltyCouponsTab } from '../components/KuporaUserProfileLoyaltyCouponsTab';
import { ProfileTabBar } from '../components/ProfileTabBar';
import { UserProfileCouponsTab } from '../components/UserProfileCouponsTab';
import { UserProfileHeaderBar } from '../components/UserProfileHeaderBar';
import { UserProfileScanReceiptsAccumulatorsTab } from '../components/UserProfileScanReceiptsAccumulatorsTab';
import { UserProfileScanReceiptsLevelsCampaignTab } from '../components/UserProfileScanReceiptsLevelsCampaignTab';
import { listProfileTabs, type ProfileTabKey } from '../store/listProfileTabs';

const tabContents: Record<ProfileTabKey, ComponentType> = {
  user_coupons: UserProfileCouponsTab,
  loyalty_coupons: KuporaUserProfileLoyaltyCouponsTab,
  scan_receipts_accumulators: UserProfileScanReceiptsAccumulatorsTab,
  scan_receipts_levels_campaign: UserProfileScanReceiptsLevelsCampaignTab,
};

/** What a signed-in visitor has collected, and the way to the account. */
const UserProfileScreen = () => {
  const { navigateToTab } = useScreenParams<'UserProfile'>();
  const dispatch = useAppDispatch();
  // Tabs that came or went under the visitor's finger would be missed.
  const [tabs] = useState(() => dispatch(listProfileTabs()));
  // `findIndex` gives -1 for a missing or unlisted key, and `Math.max` turns that into the first
  // tab. The parameter counts only at the first render; a later change of it doesn't move the
  // selection.
  const [selected, setSelected] = useState(() =>
    Math.max(
      tabs.findIndex(({ key }) => key === navigateToTab),
      0,
    ),
  );
  // Indices of the tabs whose content has been mounted. Storing indices works because `tabs` never
  // changes while the screen lives.
  const [opened, setOpened] = useState([selected]);

  useEffect(() => {
    void dispatch(userSession.fetchUserData());
  }, [dispatch]);

  // Starting from `[0]`, selecting 2 gives `[0, 2]`; going back to 0 changes only the selection,
  // since a second entry would add nothing.
  const select = (index: number) => {
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.tuna} barStyle="light-content" />
      <UserProfileHeaderBar />
      {tabs.length > 0 && <ProfileTabBar onSelect={select} selected={selected} tabs={tabs} />}
      {tabs.map(({ key }, index) => {
        const Content = tabContents[key];
        // A tab that was left keeps its place in its list.
        return (
          opened.includes(index) && (
            <View key={key} style={index === selected ? styles.content : styles.hidden}>
              <Content />
            </View>
          )
        );
      })}
    </View>
  );
};

export default UserProfileScreen;

/**
 * `display: 'none'` takes a content out of the layout but leaves it mounted.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  content: { flex: 1 },
  hidden: { display: 'none' },
});
