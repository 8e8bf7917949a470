/*
 * Draws one row with a section's title on the left and a pressable label on the right that runs
 * the caller's onSeeAllPress. The press area is announced with both texts, so a title "Events"
 * with "See all" is read as "Events: See all" and stays distinct from the same button of another
 * list.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface ExclusiveContentSectionHeaderProps {
  titleLabel: string;
  seeAllLabel: string;
  onSeeAllPress: () => void;
}

/** Title of a card list on the dark page of a channel, with the way to the whole list. */
export const ExclusiveContentSectionHeader = ({
  titleLabel,
  seeAllLabel,
  onSeeAllPress,
}: ExclusiveContentSectionHeaderProps) => (
  <View style={styles.row}>
    <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {titleLabel}
    </AppText>
    <PressArea accessibilityLabel={`${titleLabel}: ${seeAllLabel}`} onPress={onSeeAllPress} style={styles.seeAll}>
      <AppText numberOfLines={1} style={styles.seeAllLabel}>
        {seeAllLabel}
      </AppText>
    </PressArea>
  </View>
);

/**
 * The title's flex takes the width the button leaves, so a long title is cut to its one line and
 * does not push the button out. The button's 20 of padding belongs to the area that can be
 * pressed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: {
    ...fonts.lato.bold,
    flex: 1,
    marginLeft: 20,
    fontSize: 13,
    lineHeight: 16,
    letterSpacing: 4,
    textTransform: 'uppercase',
    color: Colors.white1,
  },
  seeAll: { padding: 20 },
  seeAllLabel: { ...fonts.lato.bold, fontSize: 13, textAlign: 'right', color: Colors.porsche },
});
