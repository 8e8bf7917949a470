/*
 * Shows one row for each service that is in use, in a bottom sheet whose height follows its
 * content. A fixed table pairs each row component with a test on the store; the rows that pass are
 * drawn in table order. Their number, the measured head and the foot give the height, which is
 * capped so that the sheet stays below the top of the window. Whether the sheet is shown lives in
 * the store, and both a dismissal and the Android back button clear it there.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { BaseBottomSheet } from '@/components/sheet/BaseBottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { RootState } from '@/store/appStore';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { BottomSheetActions, BottomSheetSelectors } from '@/store/bottomSheet/bottomSheetSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

import { ACTIVE_SERVICES_ITEM_HEIGHT } from './ActiveServicesItem';
import {
  BookBabyStrollerActiveServicesItem,
  countStartedBookings,
  QUVAMeetingPodsActiveServicesItem,
  QUVAParkingSpotActiveServicesItem,
  StoreCarLocationActiveServicesItem,
} from './activeServicesItems';

/**
 * Free room below the last row, on top of the safe area's own inset.
 */
const FOOT = 48;

/**
 * The order here is the order on the screen. The objects must stay the same ones between renders:
 * the shallow comparison below relies on that, and a row's key is its index in this table, so a
 * row keeps its key when one above it goes away.
 */
const rows = [
  { Item: StoreCarLocationActiveServicesItem, isShown: StoreCarLocationSelectors.hasCarLocation },
  {
    Item: BookBabyStrollerActiveServicesItem,
    isShown: (state: RootState) => AutomatedLocksSelectors.babyStrollers(state).length > 0,
  },
  {
    Item: QUVAMeetingPodsActiveServicesItem,
    // The same function gives the number at the end of the row, so a row that is shown for its
    // bookings never shows 0.
    isShown: (state: RootState) => countStartedBookings(state, QUVAConfigType.MEETING_PODS) > 0,
  },
  {
    Item: QUVAParkingSpotActiveServicesItem,
    isShown: (state: RootState) => countStartedBookings(state, QUVAConfigType.PARKING_SPOT) > 0,
  },
];

/** Everything that the visitor has under way, as high as its rows need. */
export const ActiveServicesSheet = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isShown = useAppSelector(BottomSheetSelectors.isActiveServicesBottomSheetShown);
  // The filter builds a new array at each run, but its elements are the objects of the table.
  // Comparing element by element therefore renders again only when a row comes or goes, where a
  // plain comparison would do so after every change in the store.
  const shownRows = useShallowEqualAppSelector((state) => rows.filter((row) => row.isShown(state)));
  // The height of the head depends on how its texts wrap, so it is measured. Until the first
  // layout it counts as 0, and the sheet grows once the real value arrives.
  const [headHeight, setHeadHeight] = useState(0);

  // Used twice, as padding under the rows and as part of the height. Both must change together, or
  // the last row is cut off or can scroll for no reason.
  const foot = insets.bottom + FOOT;
  // Three rows have two separators of 1 between them, so they need three row heights plus 2. With
  // no rows, the maximum keeps the separators at 0 instead of -1.
  const rowsHeight = shownRows.length * ACTIVE_SERVICES_ITEM_HEIGHT + Math.max(shownRows.length - 1, 0);
  // Above the cap the content scrolls. In a window of 800 with an inset of 40 and a header bar of
  // 56, the sheet gets no higher than 704.
  const height = Math.min(
    window.height - headerBarHeight - insets.top,
    headHeight + headerBarHeight + rowsHeight + foot,
  );
  const close = () => dispatch(BottomSheetActions.hideActiveServicesBottomSheet());

  // The outer view fills the screen but lets touches through to what lies beneath. The back
  // handler is mounted only while the sheet is shown, so that at other times the back button keeps
  // its usual effect.
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {isShown && (
        <AndroidBackHandlerWithoutNavigationListener
          onBackPress={() => {
            // Returning true afterwards marks the press as handled, so that it does not also leave
            // the screen below.
            close();
            return true;
          }}
        />
      )}
      <BaseBottomSheet height={height} onDismiss={close} show={isShown}>
        <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: foot }}>
          <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)} style={styles.head}>
            <AppText accessibilityRole="header" style={styles.title}>
              {text('active_services_bottom_sheet_title_label')}
            </AppText>
            <AppText style={styles.description}>{text('active_services_bottom_sheet_description_label')}</AppText>
          </View>
          {shownRows.map(({ Item }, index) => (
            <Fragment key={rows.findIndex((row) => row.Item === Item)}>
              {index > 0 && <View style={styles.separator} />}
              <Item />
            </Fragment>
          ))}
        </ScrollView>
      </BaseBottomSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  head: { gap: gaps.tight, paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.wide },
  title: { ...textStyles.notice, textAlign: 'center' },
  description: { ...textStyles.lead, textAlign: 'center' },
  separator: { height: 1, backgroundColor: Colors.gray20 },
});
