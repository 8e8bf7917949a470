/*
 * Pins how accumulator amounts are written for each mix of settings, from none at all to an empty
 * object.
 */
import { convertScanReceiptsUserAccumulatorsCardListValue } from './accumulatorAmount';

const settings = (isCents: boolean, cutsOff: boolean, decimals?: number) => ({
  convert_value_to_currency: isCents,
  round_value: cutsOff,
  value_decimal_places: decimals,
});

// 115 with one decimal expects "1.2": the half goes up, whereas plain `(1.15).toFixed(1)` gives
// "1.1".
test.each([
  [1250, undefined, '12.50'],
  [1250, settings(true, true, 2), '12.00'],
  [1250, settings(true, false, 0), '13'],
  [1250, settings(true, true, 0), '12'],
  [1250, settings(false, false, 0), '1250'],
  [115, settings(true, false, 1), '1.2'],
  [7, settings(false, true, 0), '7'],
  // Given settings stand alone: what they lack counts as off, and as no decimals.
  [1250, settings(true, false), '13'],
  [1250, {}, '1250'],
])('%p with %p is written %p', (value, given, text) => {
  expect(convertScanReceiptsUserAccumulatorsCardListValue(value, given)).toBe(text);
});
