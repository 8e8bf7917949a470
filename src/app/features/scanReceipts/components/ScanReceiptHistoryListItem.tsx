/*
 * Draws one row of the receipt history: logo, store and status at the left, amount and date at the
 * right. The status decides both the coloured label and the kind of row. A rejected receipt can be
 * pressed and hands itself to the parent, while the others are plain rows that are read out as
 * one.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { formatReceiptAmount } from '../services/receiptAmount';
import { formatReceiptDate } from '../services/receiptDate';
import { type ScanReceipt, ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { ReceiptLogo } from './ReceiptLogo';

interface ScanReceiptHistoryListItemProps {
  style?: StyleProp<ViewStyle>;
  item: ScanReceipt;
  /**
   * Called for rejected receipts alone. Pass the same function on each render, otherwise memo
   * cannot spare the row a redraw.
   */
  onItemPress: (receipt: ScanReceipt) => void;
}

/**
 * The labels are text keys, translated when the row is drawn. A new status needs an entry here to
 * be named in the list.
 */
const statusLooks = new Map<string, { label: string; color: string }>([
  [ScanReceiptsStatus.VALIDATED, { label: 'scan_receipts_history_status_validated_label', color: Colors.green70 }],
  [ScanReceiptsStatus.TO_VERIFY, { label: 'scan_receipts_history_status_to_verify_label', color: Colors.yellow70 }],
  [ScanReceiptsStatus.REJECTED, { label: 'scan_receipts_history_status_rejected_label', color: Colors.pink60 }],
]);

/** A receipt with its outcome. Only a rejected one has more to tell. */
export const ScanReceiptHistoryListItem = memo(function ScanReceiptHistoryListItem({
  style,
  item,
  onItemPress,
}: ScanReceiptHistoryListItemProps) {
  const text = useText();
  // Undefined for a status that is not in the map; the row then leaves out the status line and
  // shows the rest.
  const status = statusLooks.get(item.status);
  const isRejected = item.status === ScanReceiptsStatus.REJECTED;

  // Built once for both kinds of row, so they cannot come to look different. A missing amount
  // gives a dash, but an amount of 0 is formatted like any other.
  const content = (
    <>
      <ReceiptLogo storeLogo={item.storeLogo} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.store}>
          {item.storeName || text('scan_receipts_history_store_not_identified')}
        </AppText>
        {status && <AppText style={[styles.status, { color: status.color }]}>{text(status.label)}</AppText>}
      </View>
      <View style={styles.figures}>
        <AppText style={styles.amount}>{item.amount === undefined ? '-' : formatReceiptAmount(item.amount)}</AppText>
        <View style={styles.date}>
          <AppImage source={Images.icCalendar} style={styles.calendar} tintColor={Colors.gray70} />
          <AppText style={styles.dateText}>{formatReceiptDate(item.scannetAt)}</AppText>
        </View>
      </View>
      <View style={styles.arrowPlace}>
        {isRejected && <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.gray80} />}
      </View>
    </>
  );
  // Without an action the row must not present itself as a button, hence the two wrappers with the
  // same styles.
  return isRejected ? (
    <PressArea onPress={() => onItemPress(item)} style={[styles.row, style]}>
      {content}
    </PressArea>
  ) : (
    <SpokenAsOne style={[styles.row, style]}>{content}</SpokenAsOne>
  );
});

/**
 * The place of the arrow keeps its 20 points in rows without one, so that amounts and dates line
 * up down the list. The texts take the remaining width, which makes a long store name wrap instead
 * of pushing the figures away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gaps.near, paddingVertical: gaps.normal },
  texts: { flex: 1, gap: 2 },
  store: { ...textStyles.name, textTransform: 'capitalize' },
  status: { ...textStyles.caption },
  figures: { alignItems: 'flex-end', gap: 2 },
  amount: { ...textStyles.name },
  date: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  calendar: { width: 14, height: 14 },
  dateText: { ...textStyles.caption, textTransform: 'capitalize' },
  arrowPlace: { width: 20, height: 20 },
  arrow: { width: 20, height: 20 },
});
