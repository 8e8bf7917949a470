/*
 * Builds the app's shadow styles from one helper, so that the levels differ only in their numbers.
 * iOS draws a shadow from the colour, offset, opacity and radius, while Android goes by
 * `elevation`; each style carries both.
 */
import { Colors } from '@/constants/Colors';

/**
 * The four arguments are all plain numbers, so the compiler does not notice a swap. `shadow(4, 2,
 * 0.23, 2.62)` falls 2 below its view, with no shift sideways. Each call makes a new object, which
 * lets `dp25` spread one and replace its colour.
 */
const shadow = (elevation: number, offsetHeight: number, shadowOpacity: number, shadowRadius: number) => ({
  shadowColor: Colors.black as string,
  shadowOffset: { width: 0, height: offsetHeight },
  shadowOpacity,
  shadowRadius,
  elevation,
});

/** Shadow styles by elevation. `dp25` is no deeper level but a flat, hard-edged shadow. */
export const Shadows = {
  dp1: shadow(1, 1, 0.18, 1),
  dp2: shadow(2, 1, 0.2, 1.41),
  dp3: shadow(3, 1, 0.22, 2.22),
  dp4: shadow(4, 2, 0.23, 2.62),
  dp5: shadow(5, 2, 0.25, 3.84),
  dp6: shadow(6, 3, 0.27, 4.65),
  dp7: shadow(7, 3, 0.29, 4.65),
  dp8: shadow(8, 4, 0.3, 4.65),
  dp9: shadow(9, 4, 0.32, 5.46),
  dp10: shadow(10, 5, 0.34, 6.27),
  dp11: shadow(11, 5, 0.36, 6.68),
  dp12: shadow(12, 6, 0.37, 7.49),
  dp13: shadow(13, 6, 0.39, 8.3),
  dp14: shadow(14, 7, 0.41, 9.11),
  dp15: shadow(15, 7, 0.43, 9.51),
  dp16: shadow(16, 8, 0.44, 10.32),
  dp17: shadow(17, 8, 0.46, 11.14),
  dp18: shadow(18, 9, 0.48, 11.95),
  dp19: shadow(19, 9, 0.5, 12.35),
  dp20: shadow(20, 10, 0.51, 13.16),
  dp21: shadow(21, 10, 0.53, 13.97),
  dp22: shadow(22, 11, 0.55, 14.78),
  dp23: shadow(23, 11, 0.57, 15.19),
  dp24: shadow(24, 12, 0.58, 16),
  dp25: { ...shadow(8, 5, 0.6, 0), shadowColor: Colors.gray10 as string },
} as const;
