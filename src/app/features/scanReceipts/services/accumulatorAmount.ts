/*
 * Turns an accumulator's raw number into display text, following the campaign's card settings.
 */
import { writeAmount } from '@/services/money';
import type { ScanReceiptsAccumulatorCardConfig } from '@/store/data/receiptRecords';

/**
 * Replaces missing settings as a whole; it never fills gaps in given ones.
 */
const usualSettings: ScanReceiptsAccumulatorCardConfig = {
  convert_value_to_currency: true,
  round_value: false,
  value_decimal_places: 2,
};

/** The text of an accumulator's amount, on every card and banner of the campaigns. */
export const convertScanReceiptsUserAccumulatorsCardListValue = (
  value: number,
  settings?: ScanReceiptsAccumulatorCardConfig | null,
): string => {
  const {
    convert_value_to_currency: isCents,
    round_value: cutsOff,
    value_decimal_places: decimals,
  } = settings ?? usualSettings;
  const divisor = isCents ? 100 : 1;
  // Cutting off happens before writing: 1250 cents become 12, then "12.00" with two decimals.
  return cutsOff ? writeAmount(Math.floor(value / divisor), decimals ?? 0) : writeAmount(value, decimals ?? 0, divisor);
};
