import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

/** The lock is open: have a nice walk. */
const BookBabyStrollerSuccessScreen = () => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingBottom: bottom + gaps.normal }]}>
      <ScreenStatusBar />
      <View style={styles.message}>
        <AppImage source={Images.icCheckCircle} style={styles.icon} tintColor={Colors.green70} />
        <AppText style={styles.title}>{text('book_baby_stroller_success_screen_title_label')}</AppText>
        <AppText style={styles.description}>{text('book_baby_stroller_success_screen_description_label')}</AppText>
      </View>
      <MainButton label={text('quva_tutorial_dialog_dismiss_button')} look="outlined" onPress={() => navigateMain()} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 70, height: 70 },
  title: { ...textStyles.title, marginTop: gaps.wide, textAlign: 'center' },
  description: { ...textStyles.lead, marginTop: gaps.tight, textAlign: 'center' },
});

export default BookBabyStrollerSuccessScreen;
