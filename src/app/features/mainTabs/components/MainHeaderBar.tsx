/*
 * Draws a header with two logos and, where the configuration offers smart parking and names a
 * service id, a button between them. The button loads the catalogue itself and appears once that
 * id is found in it; a press runs a feature task. The parent fades the bar through `isVisible` and
 * passes `contentKey`, whose change makes a failed catalogue load run again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { runFeatureTask } from '@/navigation/featureTasks';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { NavSelectors } from '@/store/nav/navSlice';

interface MainHeaderBarProps {
  /** The bar fades in and out; it keeps its place. */
  isVisible: boolean;
  /** Changes when the visitor has the list loaded anew. */
  contentKey?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The import stands inside the function, so this file does not pull in the shopping service before
 * the catalogue is asked for.
 */
const fetchShoppingServices = async () => {
  const { shoppingService } = await import('@/features/shopping/services/shoppingService');
  return shoppingService.fetchShoppingServices(false);
};

interface SmartParkingButtonProps {
  serviceId: number;
  contentKey?: number;
}

/** Named by the catalogue, which is asked for once, and after a failure also with the list. */
const SmartParkingButton = ({ serviceId, contentKey }: SmartParkingButtonProps) => {
  const dispatch = useAppDispatch();
  const { data, hasFailed, reload } = useSectionLoad(
    fetchShoppingServices,
    LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST,
  );
  // An effect event sees the latest `hasFailed` without making it a dependency. As a dependency it
  // would run the effect at each new failure, and a lasting failure would be retried over and
  // over.
  const reloadFailed = useEffectEvent(() => {
    if (hasFailed) reload();
  });
  // When the key goes from 0 to 1, a catalogue that has loaded is left alone and a failed one is
  // asked for again. The effect also runs on mount, where it does nothing unless a failure is
  // already known.
  useEffect(() => reloadFailed(), [contentKey]);
  // Stays undefined until the catalogue is there, and also if it lacks the id; no button is drawn
  // in either case.
  const service = data?.find(({ id }) => id === serviceId);

  return (
    service && (
      <PressArea onPress={() => dispatch(runFeatureTask('handleSmartParkingNavigation'))} style={styles.smartParking}>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.smartParkingLabel}>
          {service.title}
        </AppText>
        <AppImage source={Images.icCar} tintColor={Colors.gray100} style={styles.smartParkingIcon} />
      </PressArea>
    )
  );
};

/** Heads the home sections: the centre's logos, and the way into its smart parking. */
export const MainHeaderBar = ({ isVisible, contentKey, onLayout, style }: MainHeaderBarProps) => {
  const horizontalLogo = useAppSelector(NavSelectors.horizontalHeaderLogoUrl);
  const mainLogo = useAppSelector(NavSelectors.mainHeaderLogoUrl);
  const offersSmartParking = useAppSelector(ConfigSelectors.footfallConfig)?.show_smart_parking === true;
  // Checked against undefined below, so that an id of 0 would still count.
  const serviceId = useAppSelector(ConfigSelectors.smartParkingConfig)?.shopping_service_id;
  const { headerTopPadding } = useLoyaltyBannerState();
  // Starts opaque whatever `isVisible` says, so a bar mounted as hidden fades out over 200 ms.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    });
    fading.start();
    // A change halfway through stops the fade, and the next one goes on from the opacity reached.
    return () => fading.stop();
  }, [isVisible, opacity]);

  return (
    <Animated.View
      onLayout={onLayout}
      // What scrolls below a hidden bar can be pressed.
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.bar, { paddingTop: headerTopPadding + 10, opacity }, style]}
    >
      <AppImage source={horizontalLogo} priority="high" contentPosition="left" style={styles.horizontalLogo} />
      {offersSmartParking && serviceId !== undefined && (
        <SmartParkingButton serviceId={serviceId} contentKey={contentKey} />
      )}
      <AppImage source={mainLogo} priority="high" style={styles.mainLogo} />
    </Animated.View>
  );
};

/**
 * The horizontal logo grows from 100 up to 160, and its automatic margin takes the width left
 * over. On a bar 360 wide without the button, 328 remain inside the padding; less the gap of 12
 * and the main logo's 36 that is 280, so the logo gets 160 and the margin 120.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 10,
    backgroundColor: ScreenColors.main,
  },
  // The parking button gives way before the logo does.
  horizontalLogo: { flexGrow: 1, flexShrink: 0, flexBasis: 100, maxWidth: 160, height: 36, marginRight: 'auto' },
  mainLogo: { width: 36, height: 36 },
  smartParking: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.gray100,
    borderRadius: 18,
  },
  smartParkingLabel: { ...fonts.lato.semiBold, flexShrink: 1, fontSize: 13, color: Colors.gray100 },
  smartParkingIcon: { width: 18, height: 18 },
});
