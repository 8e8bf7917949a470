/*
 * Shows a slashed-eye icon with the caller's title below it, centred across the width and set off
 * from the top by a fixed margin.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

/** Stands in a list of the wallet that has no coupons. */
export const EmptyState = ({ title }: { title: string }) => (
  <View style={styles.place}>
    <AppImage source={Images.icEyeSlashed} style={styles.icon} tintColor={Colors.gray50} />
    <AppText style={styles.title}>{title}</AppText>
  </View>
);

/**
 * `textAlign` is needed besides `alignItems`: the latter centres the text's box, not the lines
 * inside it when a long title wraps.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: 72, paddingHorizontal: SIDE_MARGIN },
  icon: { width: 56, height: 56 },
  title: { ...textStyles.subject, marginTop: gaps.normal, color: Colors.gray80, textAlign: 'center' },
});
