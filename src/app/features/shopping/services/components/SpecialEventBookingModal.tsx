/*
 * Draws a panel of information sections, each a title followed by bullet points. The first section
 * gets the large heading and a rule beneath it, later ones a smaller title. The panel grows with
 * its content up to a set share of the window and scrolls beyond that.
 */
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { readTexts } from '@/services/outsideData';

export interface EventInfoSection {
  title?: string;
  /**
   * One bullet point per string. The string is also the React key, so a section should not repeat
   * one.
   */
  description?: string[];
}

/** What to know before an event is booked. The first section's title heads all. */
export const SpecialEventBookingModal = ({ info }: { info: EventInfoSection[] }) => {
  // Added to the padding so that the last point stays clear of the system area: an inset of 34
  // gives 54.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: bottom + 20 }]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {info.map(({ title, description }, index) => (
          <View key={index}>
            <AppText accessibilityRole="header" style={index === 0 ? styles.title : styles.subtitle}>
              {title}
            </AppText>
            {index === 0 && <View style={styles.separator} />}
            {readTexts(description).map((point) => (
              <View key={point} style={styles.point}>
                <AppText style={styles.text}>•</AppText>
                <AppText style={[styles.text, styles.words]}>{point}</AppText>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The window is measured once, when the module loads: a height of 800 allows 680. flex on words
 * makes a long point wrap beside its bullet instead of running out of the row.
 */
const styles = StyleSheet.create({
  panel: {
    maxHeight: Dimensions.get('window').height * 0.85,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: ScreenColors.main,
  },
  title: { ...textStyles.heading, marginTop: gaps.normal },
  subtitle: { ...textStyles.subject, marginVertical: gaps.wide },
  separator: { height: 1, marginVertical: gaps.normal, backgroundColor: Colors.gray20 },
  point: { flexDirection: 'row', gap: gaps.tight, marginBottom: gaps.tight },
  text: textStyles.body,
  words: { flex: 1 },
});
