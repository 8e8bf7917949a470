/*
 * Building blocks for the cards of the deals carousel: fixed card sizes, a body, a footer with two
 * sides, and a store label. Each part puts the caller's style last, so that it can override the
 * defaults.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';

import { useDealColors } from './useDealColors';

/**
 * On a card of this size the footer takes 79 of the 386, which leaves 307 for the body and
 * whatever else stands above it.
 */
export const BASE_DEALS_CAROUSEL_ITEM_WIDTH = 246;
export const BASE_DEALS_CAROUSEL_ITEM_HEIGHT = 386;

/** What each kind of card passes to its labels. */
export const BaseDealsCarouselCommonStyles = StyleSheet.create({
  validUntilLabel: { marginBottom: 4 },
});

interface PartProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Picture and title; takes the height that the footer leaves. */
export const BaseDealsCarouselItemBodyContainer = ({ style, children }: PartProps) => (
  <View style={[styles.body, style]}>{children}</View>
);

/** As high on every card, so that cards in a row line up. */
export const BaseDealsCarouselItemFooterContainer = ({ style, children }: PartProps) => (
  <View style={[styles.footer, style]}>{children}</View>
);

export const BaseDealsCarouselItemFooterLeftContainer = ({ style, children }: PartProps) => (
  <View style={[styles.footerLeft, style]}>{children}</View>
);

/**
 * Takes the width that the left side leaves.
 */
export const BaseDealsCarouselItemFooterRightContainer = ({ style, children }: PartProps) => (
  <View style={[styles.footerRight, style]}>{children}</View>
);

/**
 * Uses the card look of the deal colours, hence `false`. The colour comes from a hook, so this
 * must be rendered as a component, not called as a function.
 */
export const BaseDealsCarouselItemStoreLabel = ({
  style,
  children,
}: {
  style?: StyleProp<TextStyle>;
  children?: string;
}) => (
  <AppText numberOfLines={1} style={[styles.store, { color: useDealColors(false).value }, style]}>
    {children}
  </AppText>
);

/**
 * The footer's 79 include its padding of 11, so 68 remain for its content, which the left side
 * pushes to the bottom.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: 8, paddingHorizontal: 16, paddingBottom: 6 },
  footer: { height: 79, flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 11 },
  footerLeft: { justifyContent: 'flex-end' },
  footerRight: { flex: 1 },
  store: {
    ...fonts.lato.bold,
    marginBottom: 4,
    paddingHorizontal: 16,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
