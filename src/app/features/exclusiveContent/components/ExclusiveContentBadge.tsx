/*
 * Draws a small label with a crown and a translated text in capitals. Callers can restyle the
 * frame, the text and the icon separately. Their styles come last in each list and so win over the
 * defaults.
 */
import type { ImageStyle } from 'expo-image';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

interface ExclusiveContentBadgeProps {
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Off unless asked for. A radius given in style still overrides it.
   */
  rounded?: boolean;
}

/** Says in words that a card is kept for signed-in visitors. */
export const ExclusiveContentBadge = ({
  style,
  labelStyle,
  iconStyle,
  rounded = false,
}: ExclusiveContentBadgeProps) => {
  const text = useText();
  return (
    <View style={[styles.badge, rounded && styles.rounded, style]}>
      <AppImage source={Images.icCrown} style={[styles.icon, iconStyle]} />
      <AppText numberOfLines={1} style={[styles.label, labelStyle]}>
        {text('exclusive_content_badge_label')}
      </AppText>
    </View>
  );
};

/**
 * The radius of 10.5 is half the height of 21, which makes the ends full half circles. A caller
 * who passes another height together with rounded has to pass a matching radius too.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 21,
    paddingHorizontal: 8,
    zIndex: 1,
    backgroundColor: Colors.white1,
  },
  rounded: { borderRadius: 10.5 },
  icon: { width: 12, height: 10 },
  label: {
    ...fonts.lato.regular,
    marginLeft: 5,
    fontSize: 11,
    lineHeight: 12,
    textTransform: 'uppercase',
    color: Colors.shark,
  },
});
