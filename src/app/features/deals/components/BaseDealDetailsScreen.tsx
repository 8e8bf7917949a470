/*
 * Supplies the parts from which the page of a deal is put together. The frame draws the status bar
 * and the header and leaves the rest to its children: usually a scroller, with the picture and a
 * container for the texts in it. The parts know nothing of a deal's record; they take plain texts,
 * a url and a callback, so that different kinds of deals can share them. In each part that takes a
 * `style`, it comes after the part's own and wins over it.
 */
import type { ReactNode } from 'react';
import { Dimensions, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface BlockProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a deal's page, and below it the blocks that such pages are made of. */
export const BaseDealDetailsScreen = ({ style, storeName, children }: BlockProps & { storeName?: string }) => (
  <View style={[styles.screen, style]}>
    <ScreenStatusBar backgroundColor={Colors.mineShaft1} barStyle="light-content" />
    <HeaderBar
      title={storeName ?? ''}
      titleColor={Colors.white1}
      backgroundColor={Colors.mineShaft1}
      backIconTintColor={Colors.white1}
    />
    {children}
  </View>
);

/**
 * `style` goes to the scroller itself, which fills what the header leaves; `contentContainerStyle`
 * goes to the content that moves inside it, so padding at the end of the page belongs there.
 */
export const BaseDealDetailsScreenScrollView = ({
  style,
  contentContainerStyle,
  children,
}: BlockProps & { contentContainerStyle?: StyleProp<ViewStyle> }) => (
  <ScrollView contentContainerStyle={contentContainerStyle} style={[styles.scroller, style]}>
    {children}
  </ScrollView>
);

/**
 * The size is fixed by the style and does not wait for the picture, so the texts below need not
 * move when it arrives.
 */
export const BaseDealDetailsScreenImage = ({ url }: { url?: string }) => <AppImage source={url} style={styles.image} />;

/**
 * Holds the side margins. The picture runs over the full width and therefore has to stand outside
 * this container.
 */
export const BaseDealDetailsScreenDetailsContainer = ({ style, children }: BlockProps) => (
  <View style={[styles.details, style]}>{children}</View>
);

export const BaseDealDetailsScreenCategoryAndShareContainer = ({
  style,
  categories,
  onSharePress,
}: {
  style?: StyleProp<ViewStyle>;
  /**
   * All categories as one text, cut after one line. The text takes the free width even when
   * absent, which keeps the share button at the right edge.
   */
  categories?: string;
  onSharePress: () => void;
}) => {
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  return (
    <View style={[styles.categoriesRow, style]}>
      <AppText numberOfLines={1} style={styles.categories}>
        {categories}
      </AppText>
      <PressArea accessibilityLabel={ownWords.share} onPress={onSharePress}>
        <AppImage source={Images.icShare} style={styles.shareIcon} tintColor={color} />
      </PressArea>
    </View>
  );
};

/**
 * Marked as a header, so that a screen reader can jump to it.
 */
export const BaseDealDetailsScreenTitleLabel = ({
  style,
  children,
}: {
  style?: StyleProp<TextStyle>;
  children?: string;
}) => (
  <AppText accessibilityRole="header" style={[styles.title, style]}>
    {children}
  </AppText>
);

export const BaseDealDetailsScreenAdditionalDetailsContainer = ({ style, children }: BlockProps) => (
  <View style={[styles.additionalDetails, style]}>{children}</View>
);

/**
 * For a label inside the additional details: they form a row, so `flex: 1` shares out its width.
 */
export const BaseDealDetailsScreenCommonStyles = StyleSheet.create({
  validUntilLabel: { flex: 1, justifyContent: 'space-between' },
});

/**
 * Has to stand above the styles, which are worked out as soon as the module loads. It is read
 * once: a window 375 wide gives a picture about 295 high.
 */
const { width } = Dimensions.get('window');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  scroller: { flex: 1 },
  image: { width, height: width * 0.787234043 },
  details: { marginHorizontal: SIDE_MARGIN },
  categoriesRow: { flexDirection: 'row', alignItems: 'center', gap: gaps.normal, marginTop: gaps.wide },
  categories: { ...textStyles.caption, flex: 1, textTransform: 'uppercase' },
  shareIcon: { width: 24, height: 24 },
  title: { ...textStyles.notice, marginTop: gaps.near },
  additionalDetails: { flexDirection: 'row', marginTop: gaps.wide },
});
