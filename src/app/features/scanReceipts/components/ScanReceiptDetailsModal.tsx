/*
 * Shows the details of one refused receipt: logo and store name with a chip, then amount, date and
 * the reason. All of it is derived from the receipt passed in, through the shared formatters and
 * text keys, and nothing is fetched or changed here. The status of the receipt is not looked at,
 * so the caller must pass a rejected one.
 */
import { memo } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { formatReceiptAmount } from '../services/receiptAmount';
import { formatReceiptDate } from '../services/receiptDate';
import type { ScanReceipt } from '../services/scanReceiptRecords';
import { ReceiptLogo } from './ReceiptLogo';

/**
 * One line of an icon and a value that is already formatted; the icon takes the place of a label.
 */
const Detail = ({ icon, value }: { icon: ImageRequireSource; value: string }) => (
  <View style={styles.detail}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray80} />
    <AppText style={styles.value}>{value}</AppText>
  </View>
);

/** Why the centre has refused a receipt. */
export const ScanReceiptDetailsModal = memo(function ScanReceiptDetailsModal({ item }: { item: ScanReceipt }) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  // An unknown amount shows as 0 here, whereas the history row shows a dash. The text key of the
  // reason ends in the value of rejectReason: a reason of 3 would look up
  // scan_receipts_modal_reject_reason_3. A new reason therefore needs a text under its own key.
  return (
    <View style={[styles.content, { paddingBottom: bottom + 10 }]}>
      <View style={styles.head}>
        <ReceiptLogo storeLogo={item.storeLogo} />
        <AppText style={styles.store}>{item.storeName || text('scan_receipts_history_store_not_identified')}</AppText>
        <View style={styles.chip}>
          <AppText style={styles.chipLabel}>{text('scan_receipts_history_status_rejected_label')}</AppText>
        </View>
      </View>
      <Detail icon={Images.icEuro} value={item.amount === undefined ? '0' : formatReceiptAmount(item.amount, '')} />
      <Detail icon={Images.icCalendar} value={formatReceiptDate(item.scannetAt)} />
      <View style={styles.reason}>
        <AppImage source={Images.icError} style={styles.icon} tintColor={Colors.pink60} />
        <AppText style={styles.reasonText}>{text(`scan_receipts_modal_reject_reason_${item.rejectReason}`)}</AppText>
      </View>
    </View>
  );
});

/**
 * The store name takes the free width and so pushes the chip to the edge. The reason box has a
 * minimum height rather than a fixed one, so that a long reason can wrap and make it grow.
 * Capitalizing in value changes how the text looks, not the string.
 */
const styles = StyleSheet.create({
  content: {
    gap: gaps.normal,
    paddingHorizontal: SIDE_MARGIN,
    paddingTop: gaps.normal,
    backgroundColor: ScreenColors.main,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  store: { ...textStyles.subject, flex: 1 },
  chip: { paddingHorizontal: gaps.near, paddingVertical: 6, borderRadius: 14, backgroundColor: Colors.pink10 },
  chipLabel: { ...textStyles.badge, color: Colors.pink60 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  icon: { width: 20, height: 20 },
  value: { ...textStyles.label, textTransform: 'capitalize' },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gaps.tight,
    minHeight: 52,
    padding: gaps.near,
    borderRadius: 8,
    backgroundColor: Colors.pink10,
  },
  reasonText: { ...textStyles.label, flex: 1, color: Colors.pink60 },
});
