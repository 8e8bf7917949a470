/*
 * Supplies the raised white frame and the heading that the cards of the booking form are built
 * from. The shadow and corner radius sit in an exported style so that other screens can use them
 * without the frame's margin and padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextProps, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';

/** Shared by the older screens of the reservable services. */
export const QUVAStyles = StyleSheet.create({ cardContainer: { ...Shadows.dp4, borderRadius: 6 } });

/** The frame of a card of the older booking form. */
export const QUVABookingFormCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[QUVAStyles.cardContainer, styles.card, style]}>{children}</View>
);

/**
 * The style is taken out of the props and merged after the default one, so a caller can adjust
 * single values without losing the rest. Other props are spread last and may replace even the
 * header role.
 */
export const QUVABookingFormCardTitleLabel = ({ style, ...rest }: TextProps) => (
  <AppText accessibilityRole="header" style={[styles.title, style]} {...rest} />
);

/**
 * A style passed to the card is applied after these values, so it can override the padding or add
 * a gap.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16, padding: 20, backgroundColor: Colors.white1 },
  title: {
    ...fonts.lato.bold,
    marginBottom: 16,
    fontSize: 12,
    lineHeight: 14,
    letterSpacing: 0.2,
    color: Colors.mineShaft1,
    textTransform: 'uppercase',
  },
});
