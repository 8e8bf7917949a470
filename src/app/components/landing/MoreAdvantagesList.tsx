/*
 * Draws a section in one background colour with a heading of up to two lines and a column of
 * items, each an icon beside its text. Three switches change the look independently: `border` puts
 * items in outlined boxes, `zigzag` adds an edge above the section, and `bold` selects other
 * heading and title styles. Everything is derived from the props at each drawing, without state.
 */
import { Fragment } from 'react';
import { Dimensions, StyleSheet, View, type ColorValue } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { getItemIcon } from '@/components/landing/itemIcon';
import { ThinRule } from '@/components/landing/ThinRule';
import { ZIGZAG_LINES_HEIGHT, ZigZagLines } from '@/components/sheet/ZigZagLines';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';

/**
 * Read once, when the module loads, and used for the toothed edge, which needs its width as a
 * number; the section below gets its width from the layout.
 */
const windowWidth = Dimensions.get('window').width;

export interface MoreAdvantage {
  /** Key of a built-in picture. */
  icon: string;
  /**
   * Together with the index it forms the React key, so equal titles do not clash.
   */
  title: string;
  description?: string;
}

interface MoreAdvantagesListProps {
  /**
   * Drawn in the given order. Without `border`, a thin line follows each item but the last: three
   * items have lines after index 0 and index 1.
   */
  moreAdvantagesData: readonly MoreAdvantage[];
  /** Of the section and its toothed edge. */
  backgroundColor: string;
  /** Small caption above the heading. */
  description?: string;
  title?: string;
  /** Second line of the heading. */
  title2?: string;
  iconColor?: ColorValue;
  /** Each item stands in a box outlined in `borderColor`, in place of thin lines between the items. */
  border?: boolean;
  /**
   * Has an effect only together with `border`.
   */
  borderColor?: ColorValue;
  /** Gives the section a toothed upper edge. */
  zigzag?: boolean;
  /** Stronger headings. */
  bold?: boolean;
}

/** A coloured section with a list of advantages, one below the other. */
export const MoreAdvantagesList = ({
  moreAdvantagesData,
  backgroundColor,
  description,
  title,
  title2,
  iconColor,
  border,
  borderColor,
  zigzag,
  bold,
}: MoreAdvantagesListProps) => {
  // Later entries of a style array win, so `boldColor` replaces the colour in `heading` and leaves
  // the rest. Both heading lines share this style.
  const headingStyle = [styles.heading, bold && styles.boldColor];

  // The toothed edge is painted in the section's own colour on a transparent ground, so the two
  // look like one shape. The `!!` before the optional texts matters: an empty string left by `&&`
  // would be a bare text inside a `View`, which React Native does not allow.
  return (
    <View>
      {zigzag && (
        <ZigZagLines
          backgroundColor={Colors.transparent}
          color={backgroundColor}
          height={ZIGZAG_LINES_HEIGHT}
          position="top"
          width={windowWidth}
        />
      )}
      <View style={[styles.section, { backgroundColor }]}>
        {!!description && <AppText style={styles.caption}>{description}</AppText>}
        <AppText accessibilityRole="header" style={headingStyle}>
          {title}
        </AppText>
        {!!title2 && <AppText style={headingStyle}>{title2}</AppText>}
        <View style={[styles.items, border && styles.boxes]}>
          {moreAdvantagesData.map((item, index) => (
            <Fragment key={`${index}${item.title}`}>
              <SpokenAsOne style={[styles.item, border && [styles.box, { borderColor }]]}>
                <AppImage
                  source={getItemIcon(item.icon)}
                  style={[styles.icon, border && styles.boxIcon]}
                  tintColor={iconColor}
                />
                <View style={[styles.text, border && styles.boxText]}>
                  <AppText style={bold ? styles.boldItemTitle : styles.itemTitle}>{item.title}</AppText>
                  {!!item.description && <AppText style={styles.itemDescription}>{item.description}</AppText>}
                </View>
              </SpokenAsOne>
              {!border && index < moreAdvantagesData.length - 1 && <ThinRule />}
            </Fragment>
          ))}
        </View>
      </View>
    </View>
  );
};

/**
 * In a box, `box` comes after `item` and aligns to the top instead of the middle. The icon and the
 * text then start at the same height: the box's padding of 6 plus 10 of their own puts both 16
 * below the outline.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingTop: 32, paddingBottom: 40 },
  caption: {
    ...textStyles.caption,
    ...fonts.lato.semiBold,
    marginBottom: 8,
    color: Colors.mineShaft,
    textTransform: 'uppercase',
  },
  heading: { ...textStyles.heading, color: Colors.gray90 },
  boldColor: { color: Colors.mineShaft },
  items: { marginTop: 24 },
  boxes: { gap: 16 },
  item: { flexDirection: 'row', alignItems: 'center' },
  box: { alignItems: 'flex-start', paddingHorizontal: 16, paddingVertical: 6, borderWidth: 1, borderRadius: 8 },
  icon: { width: 24, height: 24, marginRight: 16 },
  boxIcon: { marginTop: 10 },
  text: { flex: 1 },
  boxText: { paddingVertical: 10 },
  itemTitle: textStyles.subject,
  boldItemTitle: {
    ...textStyles.sectionTitle,
    lineHeight: 24,
    color: Colors.mineShaft,
  },
  itemDescription: { ...textStyles.body, marginTop: 4 },
});
