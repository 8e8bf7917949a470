/*
 * Covers its parent with a coloured layer that centres a picture and a sentence and sets an action
 * button along the bottom edge. The texts and the press handler come from the caller; only the
 * button's colour is read from the theme in the store. It keeps no state, so the caller alone
 * decides when the layer is there.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface UserProfileNoResultsPlaceholderProps {
  description: string;
  buttonLabel: string;
  onButtonPress: () => void;
}

/** Lies over an empty list, with the way to fill it. */
export const UserProfileNoResultsPlaceholder = ({
  description,
  buttonLabel,
  onButtonPress,
}: UserProfileNoResultsPlaceholderProps) => {
  // Added to the button's height and again as its bottom padding: with an inset of 34 the button
  // grows by 34, its colour reaches the screen edge and its label stays above the strip.
  const { bottom } = useSafeAreaInsets();
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  return (
    <View style={styles.overlay}>
      <View style={styles.middle}>
        <AppImage source={Images.icProfileEmptyList} style={styles.picture} tintColor={Colors.dustyGray2} />
        <AppText style={styles.description}>{description}</AppText>
      </View>
      <ActionButton
        color={color}
        label={buttonLabel}
        onPress={onButtonPress}
        style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
      />
    </View>
  );
};

/**
 * The overlay is positioned absolutely and takes its size from the parent, which therefore needs a
 * height of its own. The inline `paddingBottom` of the button wins over `paddingVertical: 0`,
 * being the more specific of the two.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: Colors.alabaster },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: gaps.far },
  picture: { width: 64, height: 64 },
  description: {
    ...fonts.lato.bold,
    marginTop: 38,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.dustyGray2,
    textAlign: 'center',
  },
  button: { borderRadius: 0, paddingVertical: 0 },
});
