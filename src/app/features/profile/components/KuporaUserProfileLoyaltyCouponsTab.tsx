/*
 * Lists the visitor's loyalty coupons for one state at a time, with a row of chips above to choose
 * the state. The tab keeps the chosen state, builds a chip for each known one and filters the
 * coupons from the store by it. It starts no fetch itself; it reads the coupons and the loading
 * flag from the store. Pressing a coupon opens its details with the record already at hand.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { Loading } from '@/components/loading/Loading';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { UserLoyaltyCouponState } from '@/features/loyaltyCoupons/services/loyaltyCouponRecords';
import { navigateLoyaltyCouponDetails } from '@/navigation/navigate';
import { hasMouse } from '@/platform/mouse';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { KuporaUserProfileLoyaltyCouponsTabListItem } from './KuporaUserProfileLoyaltyCouponsTabListItem';

/**
 * One constant for the space between the chips and for the gapX passed to each chip's PressArea,
 * so that the two stay in step.
 */
const CHIP_GAP = 10;

/**
 * The union of the values of UserLoyaltyCouponState. Because the chips are built from the same
 * object, a state added there gets a chip here without further change, but it also needs a filter
 * text.
 */
type CouponState = (typeof UserLoyaltyCouponState)[keyof typeof UserLoyaltyCouponState];

interface StateChip {
  id: CouponState;
  name: string;
}

interface FilterListItemProps {
  item: StateChip;
  isSelected: boolean;
  onPress: (item: StateChip) => void;
}

/**
 * Behaves as a radio button, since exactly one state is chosen at a time. The border keeps its
 * width in both cases and changes only its colour, so choosing a chip does not shift the row.
 */
const KuporaUserProfileLoyaltyCouponsTabFilterListItem = ({ item, isSelected, onPress }: FilterListItemProps) => {
  const selectedColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={isSelected}
      gapX={CHIP_GAP}
      onPress={() => onPress(item)}
      style={[styles.chip, { borderColor: isSelected ? selectedColor : Colors.dustyGray1_50Pct }]}
    >
      <AppText style={[styles.chipLabel, { color: isSelected ? selectedColor : Colors.dustyGray2 }]}>
        {item.name}
      </AppText>
    </PressArea>
  );
};

interface FilterListProps {
  data: readonly StateChip[];
  selectedItem: StateChip;
  onItemPress: (item: StateChip) => void;
}

/**
 * Chips are compared by id, not by identity: the parent builds new chip objects on each render, so
 * `item === selectedItem` would never hold. The scroll bar appears where there is a mouse, as a
 * mouse cannot swipe the row.
 */
const KuporaUserProfileLoyaltyCouponsTabFilterList = ({ data, selectedItem, onItemPress }: FilterListProps) => (
  <ScrollView
    contentContainerStyle={styles.chips}
    horizontal
    showsHorizontalScrollIndicator={hasMouse}
    style={styles.chipRow}
  >
    {data.map((item) => (
      <KuporaUserProfileLoyaltyCouponsTabFilterListItem
        key={item.id}
        isSelected={item.id === selectedItem.id}
        item={item}
        onPress={onItemPress}
      />
    ))}
  </ScrollView>
);

/**
 * Defined outside the tab so that FlatList gets the same component on each render; one created
 * inline would be a new type each time, and React would mount the separators anew.
 */
const Gap = () => <View style={styles.gap} />;

/** The visitor's part in the loyalty-coupon programme, state by state. */
export const KuporaUserProfileLoyaltyCouponsTab = () => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const coupons = useAppSelector(UserSelectors.loyaltyCoupons);
  const isLoading = useAppSelector((state) =>
    LoadingSelectors.isLoading(state, LoadingTypes.FETCH_KUPORA_USER_LOYALTY_REWARDS),
  );
  // Only the state's id is kept. The label is looked up again on each render, so it follows the
  // current texts.
  const [selected, setSelected] = useState<CouponState>(UserLoyaltyCouponState.ACTIVE);

  const tabText = (name: string) => text(`user_profile_screen_loyalty_coupons_tab_${name}`);
  // The id is lowered to fit the text keys: an id of 'ACTIVE' reads
  // user_profile_screen_loyalty_coupons_tab_active_filter_label.
  const toChip = (id: CouponState): StateChip => ({ id, name: tabText(`${id.toLowerCase()}_filter_label`) });

  // The coupon code serves as the list key, so it has to be unique among the coupons shown.
  // Loading comes after the list, which puts it on top where the two overlap.
  return (
    <View style={styles.tab}>
      <KuporaUserProfileLoyaltyCouponsTabFilterList
        data={Object.values(UserLoyaltyCouponState).map(toChip)}
        onItemPress={({ id }) => setSelected(id)}
        selectedItem={toChip(selected)}
      />
      <FlatList
        contentContainerStyle={[styles.list, { paddingBottom: SIDE_MARGIN + bottom }]}
        data={coupons.filter(({ state }) => state === selected)}
        ItemSeparatorComponent={Gap}
        keyExtractor={({ couponCode }) => couponCode}
        ListEmptyComponent={
          <NoResultsPlaceholder
            description={tabText('list_empty_description_label')}
            title={tabText('list_empty_title_label')}
          />
        }
        renderItem={({ item }) => (
          <KuporaUserProfileLoyaltyCouponsTabListItem
            item={item}
            onPress={(data) => navigateLoyaltyCouponDetails({ data })}
          />
        )}
      />
      <Loading animateShowing={false} show={isLoading} style={[loadingPlaceholderStyle, styles.loading]} />
    </View>
  );
};

/**
 * `flexGrow: 0` stops the horizontal ScrollView from taking a share of the tab's height beside the
 * list. `flexGrow: 1` on the list's content does the opposite: it lets the placeholder of an empty
 * list use the whole height, while a long list can still grow past it.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  chipRow: { flexGrow: 0 },
  chips: { gap: CHIP_GAP, paddingHorizontal: SIDE_MARGIN, paddingVertical: gaps.normal },
  chip: {
    minWidth: 91,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: gaps.near,
    borderWidth: 2,
    borderRadius: 7,
  },
  chipLabel: { ...fonts.lato.bold, fontSize: 13, lineHeight: 18 },
  list: { flexGrow: 1, paddingHorizontal: SIDE_MARGIN },
  gap: { height: 10 },
  loading: { backgroundColor: Colors.alabaster },
});
