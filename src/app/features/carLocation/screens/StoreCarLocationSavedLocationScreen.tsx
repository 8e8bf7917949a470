/*
 * Confirms that the car's place is saved and lets the visitor leave for the main screen. The
 * button and Android's back press share one exit, so neither leads back to the form that has just
 * been saved.
 */
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
import { Colors, ScreenColors } from '@/constants/Colors';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

/**
 * Serves two callers: the back handler needs the returned value, the button ignores it.
 */
const exitFlow = () => {
  navigateMain();
  // By React Native's convention for back presses, true means that the press is dealt with;
  // otherwise the default step back would follow the navigation.
  return true;
};

/** The car's place is saved. */
const StoreCarLocationSavedLocationScreen = () => {
  const text = useText();

  return (
    <>
      <ResultScreen
        animation={Animations.check}
        description={text('store_car_location_saved_location_screen_description_label')}
        pictureSize={92}
        title={text('store_car_location_saved_location_screen_title_label')}
      >
        <AndroidBackHandlerWithNavigationListener onBackPress={exitFlow} />
        <MainButton label={text('store_car_location_saved_location_screen_ok_button')} onPress={exitFlow} />
      </ResultScreen>
      {/* The arrow is there for who reaches for it, and does not show. */}
      <HeaderBar backIconTintColor={ScreenColors.main} backgroundColor={Colors.transparent} style={styles.header} />
    </>
  );
};

/**
 * Positioned absolutely, the bar lies over the result instead of pushing it down.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0, borderBottomWidth: 0 },
});

export default StoreCarLocationSavedLocationScreen;
