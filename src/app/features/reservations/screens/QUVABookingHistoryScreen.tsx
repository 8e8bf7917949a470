/*
 * Lists a visitor's bookings of one service and lets two tabs narrow them down. The bookings come
 * from the store, while a hook loads them and reports a failure, so known bookings stay visible
 * even when the latest load did not succeed. Pressing an entry first asks `openHistoryEntry` what
 * to do with it, and a truthy answer brings up the summary sheet on this screen. Loading, failure
 * and emptiness are told apart, since an empty list may simply not have arrived yet.
 */
import { useState } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { useScreenParams } from '@/navigation/useScreenParams';
import { FlashList } from '@/platform/FlashList';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { QUVABookingHistoryModal } from '../components/QUVABookingHistoryModal';
import { QUVABookingHistoryPaidItem } from '../components/QUVABookingHistoryPaidItem';
import { useFreshReservations } from '../components/useFreshReservations';
import { BookingFilters, filterBookings } from '../services/bookingWindow';
import { openHistoryEntry } from '../store/openHistoryEntry';

/**
 * Partial on purpose: a lookup can give undefined, and the header then gets no small title. A new
 * service needs an entry here only if it should have one.
 */
const miniTitleKeys: Partial<Record<string, string>> = {
  [QUVAConfigType.PARKING_SPOT]: 'quva_booking_history_screen_miniTitle_parking_spot',
  [QUVAConfigType.MEETING_PODS]: 'quva_booking_history_screen_miniTitle_meeting_pods',
  [QUVAConfigType.CO_WORKING]: 'quva_booking_history_screen_miniTitle_co_work',
  [QUVAConfigType.CYCLING_HUB]: 'quva_booking_history_screen_miniTitle_cycling',
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: 'quva_booking_history_screen_miniTitle_image_query',
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: 'quva_booking_history_screen_miniTitle_premium',
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: 'quva_booking_history_screen_miniTitle_coloring',
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: 'quva_booking_history_screen_miniTitle_image_query_online',
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: 'quva_booking_history_screen_miniTitle_workshops',
  [QUVAConfigType.CHRISTMAS]: 'quva_booking_history_screen_miniTitle_christmas',
  [QUVAConfigType.HOSPITAL_TEDDORA]: 'quva_booking_history_screen_miniTitle_hospital_teddora',
  [QUVAConfigType.OBRU]: 'quva_booking_history_screen_miniTitle_obru',
};

/**
 * The order here is the order of the tabs on the screen. Each `value` is also the React key and is
 * compared with the current filter, so it has to be unique.
 */
const filters = [
  { value: BookingFilters.AVAILABLE, labelKey: 'quva_booking_history_screen_available_tab', icon: Images.icPhoneBliss },
  { value: BookingFilters.ALL, labelKey: 'quva_booking_history_screen_all_tab', icon: Images.icArchive },
];

/** The visitor's bookings of one service: those still to be used, or all of them. */
const QUVABookingHistoryScreen = () => {
  // The remaining parameters are not used here themselves. They travel on to `openHistoryEntry`
  // with the chosen booking.
  const { quvaConfigType, ...callback } = useScreenParams<'QUVABookingHistory'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Compared shallowly, so a new array holding the same booking objects does not draw the screen
  // again. Without a service there is nothing to select and the result is undefined.
  const bookings = useShallowEqualAppSelector((state) =>
    quvaConfigType ? QUVASelectors.quvaVisitorReservations(state, quvaConfigType) : undefined,
  );
  // The flag belongs to the loading type and not to this screen. The details screen loads under
  // the same type, so a load begun there shows up here too.
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_QUVA_HISTORY));
  const [filter, setFilter] = useState(BookingFilters.AVAILABLE);
  /** Stays while its sheet slides away. */
  const [summary, setSummary] = useState<QUVABooking>();
  // Kept apart from `summary`, because closing the sheet changes just this flag. Clearing the
  // booking at the same moment would empty the sheet while it is still moving.
  const [isSummaryShown, setIsSummaryShown] = useState(false);
  const { hasFailed, reload } = useFreshReservations(quvaConfigType);

  // Bookings that are not in the store yet are treated as an empty list. The loading flag and
  // `hasFailed` then decide how that emptiness is presented.
  const shown = filterBookings(bookings ?? [], filter);
  const miniTitleKey = miniTitleKeys[quvaConfigType ?? ''];

  // A falsy result ends the matter for this screen. Otherwise the booking is stored for the sheet
  // before the sheet is made visible, replacing the one from an earlier press.
  const navigateDetails = async (booking: QUVABooking) => {
    if (!(await dispatch(openHistoryEntry({ ...callback, quvaConfigType, booking })))) return;
    setSummary(booking);
    setIsSummaryShown(true);
  };

  // Three cases share this layout. With two known bookings and a failed load, the failure line
  // stands above the two entries. With none and a failed load, the placeholder says so instead and
  // the line is left out. With none and a load still running, the empty list lies under the
  // loading indicator, so nobody is told too early that there is nothing. The indicator animates
  // its appearance only if entries are already there to be covered.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={Colors.transparent}
        miniTitle={miniTitleKey && text(miniTitleKey)}
        title={text('quva_booking_details_screen_all_bookings_label')}
      />
      <View accessibilityRole="tablist" style={styles.filters}>
        {filters.map(({ value, labelKey, icon }) => (
          <FilterChip
            icon={icon}
            isSelected={value === filter}
            key={value}
            label={text(labelKey)}
            onPress={() => setFilter(value)}
          />
        ))}
      </View>
      {hasFailed && shown.length > 0 && (
        <PressArea onPress={reload} style={styles.failure}>
          <AppText style={textStyles.caption}>{text('general_not_loaded_title_label')}</AppText>
          <AppText style={textStyles.link}>{text('no_internet_placeholder_button')}</AppText>
        </PressArea>
      )}
      <View style={styles.list}>
        {shown.length === 0 && !isLoading ? (
          <NothingToShow onRetry={reload} reason={hasFailed ? 'notLoaded' : 'nothingThere'} />
        ) : (
          <FlashList
            contentContainerStyle={styles.content}
            data={shown}
            ItemSeparatorComponent={DashedLine}
            keyExtractor={({ uuid }) => uuid}
            renderItem={({ item }) => (
              <QUVABookingHistoryPaidItem
                item={item}
                onManagePress={(booking) => void navigateDetails(booking)}
                quvaConfigType={quvaConfigType}
              />
            )}
          />
        )}
        <Loading
          animateShowing={shown.length > 0}
          handleAndroidBackPress={false}
          show={isLoading}
          style={loadingPlaceholderStyle}
        />
      </View>
      <BottomSheet isVisible={isSummaryShown} onClosePress={() => setIsSummaryShown(false)} title="">
        {summary && <QUVABookingHistoryModal booking={summary} quvaConfigType={quvaConfigType} />}
      </BottomSheet>
    </View>
  );
};

interface FilterChipProps {
  /**
   * Has to be a bundled image that can be tinted, as the chip colors it like its label.
   */
  icon: ImageRequireSource;
  label: string;
  isSelected: boolean;
  /**
   * Not called for the selected chip, which is disabled.
   */
  onPress: () => void;
}

/**
 * One tab of the filter bar. It holds no state: the screen passes `isSelected` down and changes
 * the filter in `onPress`, which in turn moves the selection to another chip.
 */
const FilterChip = ({ icon, label, isSelected, onPress }: FilterChipProps) => {
  // Shared by icon and label so that both stay readable on the background, which is dark gray from
  // `selectedChip` when selected and absent otherwise.
  const color = isSelected ? Colors.gray0 : Colors.gray80;
  return (
    <PressArea
      accessibilityRole="tab"
      aria-selected={isSelected}
      disabled={isSelected}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selectedChip]}
    >
      <AppImage source={icon} style={styles.chipIcon} tintColor={color} />
      <AppText style={[textStyles.name, { color }]}>{label}</AppText>
    </PressArea>
  );
};

/**
 * The chip radius of 22 is half its height of 44, which gives round ends. Around it the bar adds 4
 * of padding and 1 of border on each side, 54 in total, so its radius of 28 rounds it fully as
 * well. Whoever changes the chip height has to adapt both radii.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  filters: {
    flexDirection: 'row',
    marginVertical: gaps.normal,
    marginHorizontal: SIDE_MARGIN,
    padding: 4,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 28,
  },
  chip: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gaps.tight,
    borderRadius: 22,
  },
  selectedChip: { backgroundColor: Colors.gray100 },
  chipIcon: { width: 20, height: 20 },
  failure: { alignItems: 'center', gap: 4, marginBottom: gaps.normal },
  list: { flex: 1 },
  content: { paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.wide },
});

export default QUVABookingHistoryScreen;
