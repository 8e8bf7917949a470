/*
 * Draws a red gradient banner with a title, a pill that looks like a button, and a picture of the
 * card. The whole banner is one press area, so the pill needs no handler of its own and a tap
 * anywhere runs the parent's callback. It does not check whether the user already has a card; when
 * to show it is up to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface AddRovantaCardProps {
  onPress: () => void;
  /**
   * Goes to the press area around the gradient, so it can place the banner but does not alter its
   * padding or colours.
   */
  style?: StyleProp<ViewStyle>;
}

/** Offers to add the retail card, which makes parking cheaper. */
export const AddRovantaCard = ({ onPress, style }: AddRovantaCardProps) => {
  const text = useText();
  return (
    <PressArea onPress={onPress} style={style}>
      <LinearGradient colors={['#E41F29', '#AF111D']} style={styles.card}>
        <View style={styles.texts}>
          <AppText numberOfLines={3} style={styles.title}>
            {text('smart_parking_dashboard_screen_add_rovanta_card')}
          </AppText>
          <View style={styles.pill}>
            <AppText style={styles.label}>
              {text('smart_parking_dashboard_screen_add_rovanta_card_button_label')}
            </AppText>
            <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray0} />
          </View>
        </View>
        <AppImage source={Images.imgCartaoRovanta} style={styles.picture} />
      </LinearGradient>
    </PressArea>
  );
};

/**
 * Texts and picture share the inner width 3 to 2: of 320, that is 192 and 128. The pill's radius
 * of 18 is half its height of 36, which makes its ends fully round; change the two together.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 16 },
  texts: { flex: 3, alignItems: 'flex-start', gap: 12 },
  title: { ...textStyles.sectionTitle, fontSize: 18, lineHeight: 24, color: Colors.white1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: Colors.gray100,
  },
  label: { ...textStyles.label, ...fonts.lato.semiBold, color: Colors.gray0 },
  arrow: { width: 16, height: 16 },
  picture: { flex: 2, height: 96 },
});
