import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

import { storeCarLocationCommonStyles } from '../components/storeCarLocationCommonStyles';

const exitFlow = () => {
  navigateMain();
  return true;
};

/** The car's place is saved. */
const StoreCarLocationSavedLocationScreen = () => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener onBackPress={exitFlow} />
      {/* The arrow is there for who reaches for it, and does not show. */}
      <HeaderBar backIconTintColor={ScreenColors.main} backgroundColor={Colors.transparent} style={styles.header} />
      <View style={styles.message}>
        <LoopingAnimation source={Animations.check} style={styles.animation} />
        <AppText style={storeCarLocationCommonStyles.title}>
          {text('store_car_location_saved_location_screen_title_label')}
        </AppText>
        <AppText style={storeCarLocationCommonStyles.description}>
          {text('store_car_location_saved_location_screen_description_label')}
        </AppText>
      </View>
      <MainButton
        label={text('store_car_location_saved_location_screen_ok_button')}
        onPress={exitFlow}
        style={[styles.button, { marginBottom: bottom + gaps.normal }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  header: { borderBottomWidth: 0 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gaps.near, paddingHorizontal: SIDE_MARGIN },
  animation: { width: 92, height: 92 },
  button: { marginHorizontal: SIDE_MARGIN },
});

export default StoreCarLocationSavedLocationScreen;
