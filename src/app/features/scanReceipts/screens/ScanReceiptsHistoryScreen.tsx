/*
 * Lists a campaign's receipts for the signed-in visitor, with tabs by status, a sheet of details
 * and a button to scan again. Raising `attempt` is what starts a fetch: the effect depends on it,
 * and both pulling down and retrying raise it. The fetched receipts are kept whole, and the chosen
 * tab filters them while rendering, so switching tabs needs no request. What stands in for an
 * empty list depends on the loading flag, on whether the last answer failed and on whether any
 * receipts are held.
 */
import { Fragment, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Dimensions, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PressArea } from '@/components/buttons/PressArea';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { useScreenParams } from '@/navigation/useScreenParams';
import { hasMouse } from '@/platform/mouse';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { ScanReceiptDetailsModal } from '../components/ScanReceiptDetailsModal';
import { ScanReceiptHistoryListItem } from '../components/ScanReceiptHistoryListItem';
import { type ScanReceipt, ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { scanReceiptsService } from '../services/scanReceiptsService';
import { scanAgain } from '../store/scanAgain';

/**
 * Serves twice: as the tabs, and as the list of statuses that the screen accepts from the service.
 */
const filters = [
  { status: undefined, label: 'scan_receipts_history_filter_all_label' },
  { status: ScanReceiptsStatus.VALIDATED, label: 'scan_receipts_history_filter_validated_label' },
  { status: ScanReceiptsStatus.TO_VERIFY, label: 'scan_receipts_history_filter_to_verify_label' },
  { status: ScanReceiptsStatus.REJECTED, label: 'scan_receipts_history_filter_rejected_label' },
] as const;

const SETTLING_TIME = 500;

/** What came of the visitor's receipts in a campaign. */
const ScanReceiptsHistoryScreen = () => {
  const { campaignConfig } = useScreenParams<'ScanReceiptsHistory'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const email = useAppSelector(UserSelectors.user)?.email ?? '';
  // Follows the flag under which fetchReceipts registers its request, so the type has to be the
  // same in both places.
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_RECEITPS));
  const [receipts, setReceipts] = useState<ScanReceipt[]>([]);
  /** Nothing until the first answer. */
  const [hasFailed, setHasFailed] = useState<boolean>();
  // Its number has no meaning beyond being different from the one before.
  const [attempt, setAttempt] = useState(0);
  // Undefined stands for the first tab, which shows receipts of any accepted status.
  const [filter, setFilter] = useState<ScanReceiptsStatus>();
  // Opens the details sheet while set; closing the sheet clears it.
  const [selected, setSelected] = useState<ScanReceipt>();

  // An effect event, so a changed email or campaign is picked up by the next fetch but doesn't
  // start one.
  const fetchReceipts = useEffectEvent(async () => {
    const request = scanReceiptsService.fetchUserReceipts(encodeURIComponent(email), campaignConfig.scan_type);
    return (await dispatch(LoadingActions.load(LoadingTypes.FETCH_USER_RECEITPS, request))).value;
  });
  useEffect(() => {
    let isCurrent = true;
    void fetchReceipts().then(({ isSuccessful, data }) => {
      // With two quick reloads the first answer may come last; it belongs to a cleaned-up effect
      // and is ignored, as is one that comes after leaving.
      if (!isCurrent) return;
      // Set on success too, since false tells a finished request from none yet. A failed reload
      // leaves the earlier receipts on the screen.
      setHasFailed(!isSuccessful);
      if (isSuccessful && data) {
        // Drops receipts whose status has no tab, so the first tab never shows one that can't be
        // found under its own.
        setReceipts(data.filter(({ status }) => filters.some((one) => one.status === status)));
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [attempt]);
  const reload = () => setAttempt((former) => former + 1);

  // Reverses the order of the service. `filter` has made a new array, so the receipts in state
  // keep theirs: from validated 1, rejected 2 and validated 3, the validated tab shows 3, then 1.
  const shown = receipts.filter(({ status }) => !filter || status === filter).reverse();
  // Keeps one identity across renders, so the list items receive an unchanged callback.
  const openDetails = useCallback((receipt: ScanReceipt) => setSelected(receipt), []);

  // The order of the cases matters. Receipts that are held but hidden by the tab come first, even
  // if the last reload failed; then a failure with a retry; and last a campaign without receipts.
  const renderEmpty = () => {
    if (receipts.length) return <NothingToShow reason="nothingFound" style={styles.empty} />;
    if (hasFailed) {
      return <NothingToShow reason="notLoaded" onRetry={reload} style={styles.empty} />;
    }
    return (
      <NothingToShow
        reason="nothingThere"
        title={text('scan_receipts_history_empty_title')}
        description={text('scan_receipts_history_empty_description')}
        style={styles.empty}
      />
    );
  };

  // The pull gesture just starts a reload: its own spinner stays off, and Loading shows the
  // progress. The empty state waits for the first answer and for the end of loading, so it doesn't
  // flash up beforehand. Row keys include the index, which keeps them distinct should a uuid occur
  // twice.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <HeaderBar title={text('scan_receipts_history_header_bar_label')} backgroundColor={Colors.transparent} />
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
      >
        <ScrollView
          horizontal
          accessibilityRole="tablist"
          contentContainerStyle={styles.chips}
          showsHorizontalScrollIndicator={hasMouse}
          style={styles.chipRow}
        >
          {filters.map(({ status, label }) => {
            // At the start both sides are undefined, which selects the first tab.
            const isSelected = status === filter;
            return (
              <PressArea
                key={label}
                accessibilityRole="tab"
                aria-selected={isSelected}
                onPress={() => setFilter(status)}
                style={[styles.chip, isSelected && styles.selectedChip]}
              >
                <AppText style={[styles.chipLabel, isSelected && styles.selectedChipLabel]}>{text(label)}</AppText>
              </PressArea>
            );
          })}
        </ScrollView>
        <View style={styles.list}>
          {shown.map((receipt, index) => (
            <Fragment key={`${receipt.uuid}${index}`}>
              {index > 0 && (
                <View style={styles.line}>
                  <DashedLine />
                </View>
              )}
              <ScanReceiptHistoryListItem item={receipt} onItemPress={openDetails} />
            </Fragment>
          ))}
        </View>
        {!shown.length && hasFailed !== undefined && !isLoading && renderEmpty()}
        <Loading show={isLoading} handleAndroidBackPress={false} style={styles.waiting} />
      </ScrollView>
      <ActionButton
        color={Colors.gray100}
        label={text('scan_receipts_history_button_label')}
        onPress={() => void dispatch(scanAgain(campaignConfig.campaign_id, SETTLING_TIME))}
        style={[styles.button, { marginBottom: bottom + 10 }]}
      />
      <BottomSheet
        isVisible={selected !== undefined}
        title={text('scan_receipts_modal_header_bar_label')}
        onClosePress={() => setSelected(undefined)}
      >
        {selected && <ScanReceiptDetailsModal item={selected} />}
      </BottomSheet>
    </View>
  );
};

/**
 * The window height is read once, when the module loads, so the spinner's distance from the top
 * doesn't follow a later rotation. A height of 800 puts it at 280.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  page: { flexGrow: 1, paddingBottom: gaps.normal },
  chipRow: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: SIDE_MARGIN, paddingVertical: gaps.normal },
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.gray30,
  },
  selectedChip: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  chipLabel: { ...textStyles.label, color: Colors.gray80 },
  selectedChipLabel: { color: Colors.gray0 },
  list: { paddingHorizontal: SIDE_MARGIN },
  line: { marginLeft: 60 },
  empty: { flexGrow: 1 },
  waiting: {
    position: 'absolute',
    top: Dimensions.get('window').height * 0.35,
    right: 0,
    left: 0,
    alignItems: 'center',
    backgroundColor: Colors.transparent,
  },
  button: { height: defaultActionButtonHeight, marginTop: 10, marginHorizontal: SIDE_MARGIN, paddingVertical: 0 },
});

export default ScanReceiptsHistoryScreen;
