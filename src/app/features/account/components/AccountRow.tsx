/*
 * Draws one row of a list: an optional icon, a label with an optional value under it, and an arrow
 * if the row can be pressed. The presence of `onPress` decides both the arrow and the kind of
 * container.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images, type ImageKey } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface AccountRowProps {
  icon?: ImageKey;
  label: string;
  /** What the account says now, under the label. */
  value?: string;
  /**
   * Colours the label and the arrow; the icon and the value keep their own greys.
   */
  color?: string;
  /** Without it the row only tells something, and has no arrow. */
  onPress?: () => void;
}

/** A row of the account's lists. */
export const AccountRow = ({ icon, label, value, color = Colors.gray100, onPress }: AccountRowProps) => {
  // Built once, because both containers below show the same content. Only an `undefined` value is
  // left out: an empty string still takes up its line.
  const content = (
    <>
      {icon && <AppImage source={Images[icon]} style={styles.icon} tintColor={Colors.gray90} />}
      <View style={styles.texts}>
        <AppText style={[styles.label, { color }]}>{label}</AppText>
        {value !== undefined && (
          <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.value}>
            {value}
          </AppText>
        )}
      </View>
      {onPress && <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={color} />}
    </>
  );

  return onPress ? (
    <PressArea onPress={onPress} style={styles.row}>
      {content}
    </PressArea>
  ) : (
    <View style={styles.row}>{content}</View>
  );
};

/**
 * The minimum height includes the padding. A label alone needs 20 + 2 × 12 = 44 and is stretched
 * to 60; with a value it is 20 + 4 + 20 + 24 = 68, so the row grows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gaps.normal, minHeight: 60, paddingVertical: gaps.near },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  label: textStyles.row,
  value: { ...textStyles.label, color: Colors.gray70 },
  arrow: { width: 16, height: 16 },
});
