/*
 * Supplies the parts of a row in a list of deals, and the sizes that such a list can calculate
 * with. The frame takes the press and dims itself when disabled; the picture and the column of
 * texts go inside it, in the inner container. An overlay is drawn beside the pressable part and
 * not within it, so it can have a press of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/**
 * With one separator between rows, a row and its gap take 110 + 24 = 134, so the row with index 3
 * starts at 402. The styles below use the same constants, which keeps such sums true.
 */
export const BASE_DEAL_LIST_ITEM_HEIGHT = 110;
export const BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT = 24;
export const BASE_DEAL_LIST_ITEM_IMAGE_WIDTH = 128;

/** What each kind of row passes to its labels. */
export const BaseDealListItemCommonStyles = StyleSheet.create({
  titleLabel: { marginRight: 14 },
  validUntilLabel: { justifyContent: 'space-between', marginRight: 16, marginBottom: 10 },
});

interface BaseDealListItemProps {
  /**
   * Goes to the wrapper around both the row and its overlay.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Stops the press and dims the row; the overlay stays as it is.
   */
  disabled?: boolean;
  /** Lies over the row and takes no part in its dimming: a button or a mark. */
  renderOverlay?: ReactNode;
  onItemPress?: () => void;
  children?: ReactNode;
}

/** The frame of every row that shows a deal: the picture at the left, the texts beside it. */
export const BaseDealListItem = ({
  style,
  disabled = false,
  renderOverlay,
  onItemPress,
  children,
}: BaseDealListItemProps) => (
  <View style={style}>
    <PressArea disabled={disabled} onPress={onItemPress} style={[styles.row, disabled && styles.disabled]}>
      {children}
    </PressArea>
    {renderOverlay}
  </View>
);

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const BaseDealListItemInnerContainer = ({ children }: ContainerProps) => (
  <View style={styles.inner}>{children}</View>
);

/**
 * The url is also the recycling key, so a row that is reused for another picture gets another key
 * with it.
 */
export const BaseDealListItemImage = ({ url }: { url?: string }) => (
  <AppImage recyclingKey={url ?? ''} source={url} style={styles.image} />
);

/**
 * Spreads its children from the top to the bottom of the row. With the title in its list style,
 * the store takes 4 + 14, the title 36 + 4 and the additional details 48: 106 of the 110 there
 * are.
 */
export const BaseDealListItemDetailsContainer = ({ style, children }: ContainerProps) => (
  <View style={[styles.details, style]}>{children}</View>
);

export const BaseDealListItemStoreLabel = ({ children }: { children?: string }) => (
  <AppText numberOfLines={1} style={styles.store}>
    {children ?? ''}
  </AppText>
);

export const BaseDealListItemAdditionalDetailsContainer = ({ style, children }: ContainerProps) => (
  <View style={[styles.additionalDetails, style]}>{children}</View>
);

/**
 * A function and not an element, so a list can call it for each gap.
 */
export const renderBaseDealListItemSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  row: { height: BASE_DEAL_LIST_ITEM_HEIGHT, flexDirection: 'row', backgroundColor: Colors.wildSand2 },
  disabled: { opacity: 0.26 },
  inner: { flex: 1, flexDirection: 'row', paddingRight: 20 },
  image: { width: BASE_DEAL_LIST_ITEM_IMAGE_WIDTH, height: BASE_DEAL_LIST_ITEM_HEIGHT },
  details: { flex: 1, justifyContent: 'space-between', paddingLeft: 8 },
  store: {
    ...fonts.lato.bold,
    marginTop: 4,
    fontSize: 11,
    lineHeight: 14,
    textTransform: 'uppercase',
    color: Colors.dustyGray2,
  },
  additionalDetails: { height: 48, flexDirection: 'row', paddingRight: 14 },
  separator: { width: '100%', height: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT },
});
