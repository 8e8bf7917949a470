/*
 * Draws a gift icon with a line of text beside it, as a heading for a campaign with levels; the
 * text comes ready from the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface ScanReceiptsLevelsCampaignHeaderInfoProps {
  /**
   * Applied after the row's own style, so it can override the layout as well as add margins.
   */
  style?: StyleProp<ViewStyle>;
  label: string;
}

export const ScanReceiptsLevelsCampaignHeaderInfo = ({ style, label }: ScanReceiptsLevelsCampaignHeaderInfoProps) => (
  <View style={[styles.row, style]}>
    <AppImage source={Images.imgScanReceiptsGiftInfo} style={styles.gift} tintColor={Colors.victoria} />
    <AppText style={styles.label}>{label}</AppText>
  </View>
);

/**
 * The flex makes a long label wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  gift: { width: 32, height: 32 },
  label: { ...textStyles.name, flex: 1 },
});
