/*
 * Draws the heading row of a section: an optional piece on the left, the title on one line, and a
 * pressable label that is left out when its text is null or undefined. A screen reader hears both
 * texts on the label, such as "Films: See all" for the title "Films".
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';

interface MainContentTabSectionTitleProps {
  titleLabel?: string;
  /**
   * Comes after titleStyle in the style list, so it wins over a colour given there.
   */
  titleColor?: ColorValue;
  titleStyle?: StyleProp<TextStyle>;
  LeftComponent?: ReactNode;
  /** The way to the whole list; an empty text still gives a target. */
  seeAllLabel?: string | null;
  seeAllColor?: ColorValue;
  onSeeAllPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const MainContentTabSectionTitle = ({
  titleLabel,
  titleColor,
  titleStyle,
  LeftComponent,
  seeAllLabel,
  seeAllColor,
  onSeeAllPress,
  style,
}: MainContentTabSectionTitleProps) => (
  <View style={[styles.row, style]}>
    {LeftComponent}
    <AppText
      accessibilityRole="header"
      ellipsizeMode="tail"
      numberOfLines={1}
      style={[styles.title, titleStyle, titleColor != null && { color: titleColor }]}
    >
      {titleLabel}
    </AppText>
    {seeAllLabel != null && (
      <PressArea
        // A page has several of them, with the same word.
        accessibilityLabel={titleLabel && seeAllLabel ? `${titleLabel}: ${seeAllLabel}` : undefined}
        onPress={onSeeAllPress}
        style={styles.seeAll}
      >
        <AppText
          ellipsizeMode="tail"
          numberOfLines={1}
          style={[styles.seeAllLabel, seeAllColor != null && { color: seeAllColor }]}
        >
          {seeAllLabel}
        </AppText>
      </PressArea>
    )}
  </View>
);

/**
 * The title's flex gives it the width that the label leaves, which keeps the label at the right
 * edge. A label too long for the row shrinks and is cut off with an ellipsis. The target is 40
 * high around a text line of 14.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16 },
  title: { ...textStyles.sectionTitle, flex: 1 },
  seeAll: { flexShrink: 1, height: 40, justifyContent: 'center', marginLeft: 12 },
  seeAllLabel: { ...fonts.lato.medium, fontSize: 12, lineHeight: 14 },
});
