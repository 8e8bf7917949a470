/*
 * Draws a pressable bar in one row: an icon, two texts, whatever the caller adds, and an arrow.
 * The caller gives two colours, one for the background and one shared by icons and texts, so the
 * pair must contrast. The whole row is one press area with a single action.
 */
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { IS_IOS } from '@/constants/platform';
import { textStyles } from '@/constants/textStyles';

interface BannerBarProps {
  /** Of the bar, which reaches up behind the status bar. */
  color: ColorValue;
  /** Of icons and texts. */
  contentColor: ColorValue;
  /**
   * Cut to one line, and the description to two, so long texts cannot make the bar grow without
   * limit.
   */
  title?: string;
  description?: string;
  onPress: () => void;
  /** Between the texts and the arrow. */
  children?: ReactNode;
}

/** What reminds the visitor above a tab that something runs out soon. */
export const BannerBar = ({ color, contentColor, title, description, onPress, children }: BannerBarProps) => {
  // Only iOS adds the inset to the padding of 10: with a `top` of 47 the content starts 57 below
  // the bar's upper edge, on Android 10 below it.
  const { top } = useSafeAreaInsets();

  return (
    <PressArea onPress={onPress} style={[styles.bar, { paddingTop: (IS_IOS ? top : 0) + 10, backgroundColor: color }]}>
      <AppImage source={Images.icActivePromotion} style={styles.icon} tintColor={contentColor} />
      <View style={styles.texts}>
        <AppText ellipsizeMode="tail" numberOfLines={1} style={[styles.title, { color: contentColor }]}>
          {title}
        </AppText>
        <AppText ellipsizeMode="tail" numberOfLines={2} style={[styles.description, { color: contentColor }]}>
          {description}
        </AppText>
      </View>
      {children}
      <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={contentColor} />
    </PressArea>
  );
};

/**
 * `flex: 1` gives the texts the width that is left over, so icons and children keep theirs and the
 * arrow stays at the far end.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 10 },
  icon: { width: 24, height: 24, marginRight: 12 },
  texts: { flex: 1, marginRight: 12 },
  title: textStyles.name,
  description: textStyles.caption,
  arrow: { width: 20, height: 20, marginLeft: 8 },
});
