/*
 * Lays the given advantages side by side under a heading, each as an icon on a coloured square
 * with a numbered text below. The number comes from the place in the array, so the order the
 * caller gives is the order shown. It keeps no state of its own.
 */
import { ScrollView, StyleSheet, View, type ColorValue } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { getItemIcon } from '@/components/landing/itemIcon';
import { scrolledByKeys } from '@/components/list/scrolledByKeys';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { hasMouse } from '@/platform/mouse';

export interface Advantage {
  /** Key of a built-in picture. */
  icon: string;
  /** Background of the card. */
  color: string;
  /**
   * Joined with the index to form the React key, such as `0Fast`, so two cards with the same text
   * still have different keys.
   */
  description: string;
}

interface AdvantagesListProps {
  /**
   * The entry at index 0 is numbered "1."; the last one also gets the wider end margin.
   */
  advantagesData: readonly Advantage[];
  /** Tint of the icons. */
  color?: ColorValue;
  title?: string;
}

/** A horizontal strip of numbered cards. */
export const AdvantagesList = ({ advantagesData, color = Colors.black, title }: AdvantagesListProps) => (
  <View>
    <AppText accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
    <ScrollView
      contentContainerStyle={styles.strip}
      horizontal
      showsHorizontalScrollIndicator={hasMouse}
      {...scrolledByKeys}
    >
      {advantagesData.map((advantage, index) => (
        <SpokenAsOne
          key={`${index}${advantage.description}`}
          style={[styles.card, index === advantagesData.length - 1 && styles.lastCard]}
        >
          <View style={[styles.picture, { backgroundColor: advantage.color }]}>
            <AppImage source={getItemIcon(advantage.icon)} style={styles.icon} tintColor={color} />
          </View>
          <View style={styles.text}>
            <AppText style={styles.number}>{`${index + 1}.`}</AppText>
            <AppText style={styles.description}>{advantage.description}</AppText>
          </View>
        </SpokenAsOne>
      ))}
    </ScrollView>
  </View>
);

/**
 * The icon of 56 is centred in the square of 140, which leaves 42 on each side. After the last
 * card its margin of 40 adds to the strip's padding of 16, so the strip ends 56 past it.
 */
const styles = StyleSheet.create({
  title: {
    ...textStyles.heading,
    marginHorizontal: 16,
  },
  strip: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  card: { width: 140 },
  lastCard: { marginRight: 40 },
  picture: { width: 140, height: 140, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 56, height: 56 },
  text: { flexDirection: 'row', marginTop: 12, gap: 6 },
  number: textStyles.name,
  description: { ...textStyles.label, flex: 1 },
});
