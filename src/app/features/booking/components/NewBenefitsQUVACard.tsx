/*
 * Draws a coloured card with a title, a text, a button and a close icon. It holds no state and
 * looks up no texts: everything shown comes from the caller, and both presses go straight back to
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

/**
 * The strings are shown as they come, so they have to be translated before.
 */
interface NewBenefitsQUVACardProps {
  title: string;
  description: string;
  buttonText: string;
  onPress: () => void;
  /**
   * The card doesn't hide itself; it goes away only when the caller stops rendering it.
   */
  onClosePress: () => void;
}

/** Tells of a benefit that goes with the service. */
export const NewBenefitsQUVACard = ({
  title,
  description,
  buttonText,
  onPress,
  onClosePress,
}: NewBenefitsQUVACardProps) => (
  <View style={styles.card}>
    <View style={styles.titleRow}>
      <AppText style={styles.title}>{title}</AppText>
      <IconButton icon={Images.icClose} size={14} color={Colors.white1} onPress={onClosePress} />
    </View>
    <AppText style={styles.description}>{description}</AppText>
    <PressArea onPress={onPress} style={styles.button}>
      <AppText style={styles.buttonLabel}>{buttonText}</AppText>
    </PressArea>
  </View>
);

/**
 * `flex: 1` gives the title what the icon leaves of the row, so a long title wraps instead of
 * pushing the icon out. The button's radius is half its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: SIDE_MARGIN,
    marginTop: gaps.normal,
    padding: gaps.normal,
    borderRadius: 12,
    backgroundColor: ScreenColors.secundary,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  title: { ...fonts.lato.bold, flex: 1, fontSize: 20, lineHeight: 26, color: Colors.white1 },
  description: { ...fonts.lato.regular, marginTop: gaps.tight, fontSize: 16, lineHeight: 22, color: Colors.white1 },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: gaps.normal,
    borderRadius: 22,
    backgroundColor: Colors.white1,
  },
  buttonLabel: { ...textStyles.name },
});
