/*
 * Holds the money mask for receipt amounts and writes cents with it.
 */
import { maskMoney } from '@/services/money';

export const SCAN_RECEIPTS_RECEIPT_VALUE_MASK_TYPE = 'money';

/** 1234 cents are "12,34€". */
export const SCAN_RECEIPTS_RECEIPT_VALUE_MASK_OPTIONS = {
  precision: 2,
  separator: ',',
  delimiter: '.',
  unit: '',
  suffixUnit: '€',
};

/**
 * Rounds to whole cents first: 1234.4 still gives "12,34€".
 */
export const formatReceiptAmount = (cents: number, suffixUnit = '€'): string =>
  maskMoney(Math.round(cents), { ...SCAN_RECEIPTS_RECEIPT_VALUE_MASK_OPTIONS, suffixUnit });
