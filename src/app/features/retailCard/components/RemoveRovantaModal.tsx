import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface RemoveRovantaModalProps {
  onPress: () => void;
  isLoading: boolean;
}

/** Asks once more before the card is taken off the account. */
export const RemoveRovantaModal = ({ onPress, isLoading }: RemoveRovantaModalProps) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.content, { paddingBottom: bottom + 10 }]}>
      <AppImage source={Images.icInfo} style={styles.icon} tintColor={Colors.gray100} />
      <AppText accessibilityRole="header" style={styles.title}>
        {text('rovanta_card_remove_modal_title_label')}
      </AppText>
      <MainButton label={text('rovanta_card_remove_modal_button_label')} onPress={onPress} style={styles.button} />
      <Loading animateShowing={false} handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
    </View>
  );
};

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: gaps.wide,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: ScreenColors.main,
  },
  icon: { width: 72, height: 72 },
  title: { ...textStyles.heading, marginVertical: gaps.wide, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  loading: { ...loadingPlaceholderStyle, backgroundColor: ScreenColors.main },
});
