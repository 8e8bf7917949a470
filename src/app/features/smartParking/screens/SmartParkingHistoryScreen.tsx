/*
 * Lists the stays that are over and lets the visitor narrow them by payment state or through a
 * filter sheet. The chips and the sheet write to the same filter state, and the visible rows are
 * computed from the stored sessions and that filter at each render. Pressing a row opens its
 * details, from where a payment can be started. Pulling down fetches the sessions again, and the
 * new rows arrive through the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { FlashList } from '@/platform/FlashList';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentState } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { EmptyListItem } from '../components/EmptyListItem';
import { Filter } from '../components/Filter';
import { FilterBox } from '../components/FilterBox';
import { HistoryListItem } from '../components/HistoryListItem';
import { ItemDetails } from '../components/ItemDetails';
import {
  filterParkingTransactions,
  hasFilterFields,
  type ParkingHistoryFilter,
  filterParkingByPaymentState,
} from '../services/parkingHistoryFilter';
import { isOver } from '../services/paymentMethods';
import { refreshParkingSessions } from '../store/fetchParkingData';
import { startPayment } from '../store/paySession';

/**
 * The order here is the order of the chips on screen. Each value also serves as React key, so none
 * may appear twice.
 */
const chips = [PaymentState.PENDING, PaymentState.PAID, PaymentState.REFUNDED];

/** All stays that are over, paid or not. */
const SmartParkingHistoryScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const sessions = useAppSelector(SmartParkingSelectors.parkingSession);
  // Undefined means that nothing is filtered. Chips and filter sheet share this one value, so a
  // change made in either place shows in the other.
  const [filter, setFilter] = useState<ParkingHistoryFilter>();
  // Kept apart from the open sheet: closing leaves the last stay in place, so the details don't
  // lose their content while the sheet goes away. Before the first press it is undefined, and the
  // details are rendered with that.
  const [selected, setSelected] = useState<ParkingSession>();
  // One value for both sheets, so details and filter can't be open at the same time.
  const [openSheet, setOpenSheet] = useState<'details' | 'filter'>();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const closeSheet = () => setOpenSheet(undefined);

  // Both updates are made in one press handler, so React applies them in one render and the sheet
  // does not open with the stay chosen before.
  const showDetails = (session: ParkingSession) => {
    setSelected(session);
    setOpenSheet('details');
  };

  // The spinner stays until the sessions have been fetched, because the flag is cleared only after
  // the awaited call.
  const onPullToRefresh = async () => {
    setIsRefreshing(true);
    await dispatch(refreshParkingSessions());
    setIsRefreshing(false);
  };

  // Closes the details first, then starts the payment without waiting for its result.
  const onPaymentPress = (parkingSessionUuid: string, session: ParkingSession) => {
    closeSheet();
    void dispatch(startPayment(parkingSessionUuid, session));
  };

  // Ongoing stays are dropped before the filter is applied, so no filter setting can bring them
  // into the list. A chip press works out the next filter from the present one and the chip,
  // rather than starting from nothing, and the chip is highlighted when the filter's state equals
  // its own. The header icon gets its mark only when the filter has the fields that the check
  // looks for, so a filter being set is not enough by itself.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={Colors.transparent}
        filterStyle={filter && hasFilterFields(filter) ? styles.filterMark : undefined}
        miniTitle={text('smart_parking_register_data_screen_mini_title')}
        onIconPress={() => setOpenSheet('filter')}
        rightIcon={Images.icFilter}
        title={text('smart_parking_history_screen_header_bar_title_label')}
      />
      <View style={styles.chips}>
        {chips.map((chip) => (
          <FilterBox
            filter={chip}
            isSelected={filter?.state === chip}
            key={chip}
            onFilterPress={(state) => setFilter(filterParkingByPaymentState(filter, state))}
          />
        ))}
      </View>
      <View style={styles.list}>
        <FlashList
          contentContainerStyle={styles.content}
          data={filterParkingTransactions((sessions ?? []).filter(isOver), filter)}
          ItemSeparatorComponent={Separator}
          keyExtractor={({ uuid }) => uuid}
          ListEmptyComponent={
            <EmptyListItem
              icon={Images.icCreditCardOff}
              subtitle={text('smart_parking_history_empty_state_edit_filter')}
              title={text('smart_parking_history_empty_state')}
            />
          }
          onRefresh={() => void onPullToRefresh()}
          refreshing={isRefreshing}
          renderItem={({ item }) => <HistoryListItem big item={item} onPress={showDetails} />}
        />
      </View>
      <BottomSheet isVisible={openSheet === 'details'} onClosePress={closeSheet}>
        <ItemDetails item={selected} onPayment={onPaymentPress} />
      </BottomSheet>
      <BottomSheet
        isVisible={openSheet === 'filter'}
        onClosePress={closeSheet}
        title={text('smart_parking_filter_title')}
      >
        <Filter filterResults={filter} onClosePress={closeSheet} onSelectedFilter={setFilter} />
      </BottomSheet>
    </View>
  );
};

/**
 * Defined at module level so that its identity stays the same between renders; a component created
 * inside the screen would be a new type each time and would be mounted anew.
 */
const Separator = () => <View style={styles.separator} />;

export default SmartParkingHistoryScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  filterMark: { backgroundColor: Colors.gray100 },
  chips: { flexDirection: 'row', gap: gaps.tight, paddingVertical: gaps.near, paddingHorizontal: 16 },
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingVertical: gaps.tight },
  separator: { height: 8 },
});
