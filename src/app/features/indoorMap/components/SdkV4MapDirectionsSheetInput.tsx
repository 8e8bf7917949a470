/*
 * Draws a rounded field with an icon and one line of text: the value if there is one, else the
 * placeholder. It holds no state; the value comes from the caller and the press goes back to it.
 */
import { type ImageRequireSource, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface SdkV4MapDirectionsSheetInputProps {
  style?: StyleProp<ViewStyle>;
  placeholder?: string;
  /**
   * An empty string counts as not chosen, just like undefined, for both the text and its style.
   * The `!!` keeps the style list to false or a style, never an empty string.
   */
  value?: string;
  onPress?: () => void;
  icon: ImageRequireSource;
}

/** One end of the route. It takes no typing: a press opens the search. */
export const SdkV4MapDirectionsSheetInput = ({
  style,
  placeholder,
  value,
  onPress,
  icon,
}: SdkV4MapDirectionsSheetInputProps) => (
  <PressArea activeOpacity={1} onPress={onPress} style={[styles.field, style]}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
    <AppText numberOfLines={1} ellipsizeMode="tail" style={[styles.placeholder, !!value && styles.value]}>
      {value || placeholder}
    </AppText>
  </PressArea>
);

/**
 * `value` is laid over `placeholder`, so the size, margin and flex set there carry over to a
 * chosen name.
 */
const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: Colors.gray10,
  },
  icon: { width: 20, height: 20 },
  placeholder: {
    ...fonts.lato.regular,
    flex: 1,
    marginLeft: 12,
    fontSize: 16,
    lineHeight: 22,
    letterSpacing: 0.18,
    color: Colors.gray50,
  },
  value: { ...fonts.lato.bold, color: Colors.gray90 },
});
