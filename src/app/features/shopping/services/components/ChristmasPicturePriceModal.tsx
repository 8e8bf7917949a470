/*
 * Draws a panel of prices that come from the app's texts and not from the code. One text key gives
 * the whole list, and each entry decides by its own fields whether it opens a new group with a
 * heading or goes on with the one above. A note closes the panel.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { useTextList } from '../useTextList';

/**
 * Every field may be missing. An entry without a title belongs to the last heading above it.
 */
interface Price {
  /** Heads the prices that follow. */
  title?: string;
  /**
   * Takes all the width that the price leaves, so a long one wraps without pushing the price out.
   */
  subtitle?: string;
  description?: string;
}

/** What a picture with Father Christmas costs. */
export const ChristmasPicturePriceModal = () => {
  const text = useText();
  const prices = useTextList<Price>('quva_christmas_picture_price_modal_element');
  const { bottom } = useSafeAreaInsets();

  // The entries have no id, so their index is the key; that works while rows keep no state. Space
  // above a row comes from one place only: a heading brings its own 16, and a row without one gets
  // 16 from "apart". With inset 34 the bottom padding is 54, without an inset 20.
  return (
    <View style={[styles.panel, { paddingBottom: bottom + 20 }]}>
      <AppText accessibilityRole="header" style={styles.title}>
        {text('quva_christmas_picture_price_modal_title')}
      </AppText>
      {prices.map(({ title, subtitle, description }, index) => (
        <View key={index}>
          {!!title && <AppText style={styles.subtitle}>{title}</AppText>}
          <SpokenAsOne style={[styles.row, !title && styles.apart]}>
            <AppText style={[styles.text, styles.name]}>{subtitle}</AppText>
            <AppText style={styles.price}>{description}</AppText>
          </SpokenAsOne>
        </View>
      ))}
      <View style={styles.note}>
        <AppText style={styles.text}>{text('quva_christmas_picture_price_modal_big_description')}</AppText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { paddingTop: gaps.normal, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  title: textStyles.heading,
  subtitle: { ...textStyles.name, marginTop: 16, marginBottom: 4, textTransform: 'uppercase' },
  row: { flexDirection: 'row', gap: gaps.near },
  apart: { marginTop: 16 },
  text: textStyles.body,
  name: { flex: 1 },
  price: { ...textStyles.subject },
  note: { marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.gray10 },
});
