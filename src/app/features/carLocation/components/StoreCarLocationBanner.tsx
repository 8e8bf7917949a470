/*
 * Shows one of two home banners, depending on whether the store holds a car location. Neither
 * banner switches to the other itself: their presses dispatch actions, and the selector swaps them
 * once the stored location appears or goes. Both share the same gradient row and differ in icon,
 * text and what sits at the row's end.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { commonStyles } from '@/constants/banner';
import { GradientBannerRow } from '@/features/home/banners/GradientBannerRow';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

import {
  clearCarLocation,
  showCarLocation,
  startStoreCarLocationFlowFromInside,
} from '../store/storeCarLocationActions';

/** Offers to save the car's place and, once saved, leads there. */
export const StoreCarLocationBanner = () =>
  useAppSelector(StoreCarLocationSelectors.hasCarLocation) ? (
    <ShowStoreCarLocationBanner />
  ) : (
    <SetStoreCarLocationBanner />
  );

/**
 * The whole row is one press target here; the arrow at its end is just a picture.
 */
const SetStoreCarLocationBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <GradientBannerRow
      arrow={<AppImage source={Images.icArrowNext} style={commonStyles.arrowIcon} tintColor={Colors.white1} />}
      icon={<AppImage source={Images.icStoreCarLocation} style={commonStyles.icon} tintColor={Colors.white1} />}
      label={text('store_car_location_banner_set_title_label')}
      onPress={() => dispatch(startStoreCarLocationFlowFromInside())}
    />
  );
};

/**
 * Two press targets with different outcomes: the row shows the saved place, the bin at its end
 * dispatches the clearing. The bin has no words, so it needs its accessibility label to be
 * announced.
 */
const ShowStoreCarLocationBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <GradientBannerRow
      end={
        <PressArea
          accessibilityLabel={text('clear_store_car_location_dialog_button')}
          onPress={() => dispatch(clearCarLocation())}
          style={styles.clear}
        >
          <AppImage source={Images.icStoreCarLocationTrash} style={styles.bin} tintColor={Colors.white1} />
        </PressArea>
      }
      icon={<AppImage source={Images.icStoreCarLocationPin} style={styles.pin} tintColor={Colors.white1} />}
      label={text('store_car_location_banner_show_title_label')}
      onPress={() => void dispatch(showCarLocation())}
    />
  );
};

/**
 * The pin takes 17 + 10 + 17 = 44 in width; change its margins along with its size to keep the
 * labels aligned. The radius of 19 is half of 38, which makes the bin's frame a circle.
 */
const styles = StyleSheet.create({
  // As much room as the icons of the banners around it take.
  pin: { width: 10, height: 14, marginHorizontal: 17 },
  clear: {
    width: 38,
    height: 38,
    marginLeft: 3,
    marginRight: 20,
    borderWidth: 1,
    borderColor: Colors.white1_33Pct,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bin: { width: 13, height: 18 },
});
