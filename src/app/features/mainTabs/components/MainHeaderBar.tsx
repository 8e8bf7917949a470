import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { runFeatureTask } from '@/navigation/featureTasks';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { NavSelectors } from '@/store/nav/navSlice';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

interface MainHeaderBarProps {
  /** The bar fades in and out; it keeps its place. */
  isVisible: boolean;
  /** Changes when the visitor has the list loaded anew. */
  contentKey?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

const fetchShoppingServices = async () => {
  const { shoppingService } = await import('@/features/shopping/services/shoppingService');
  return shoppingService.fetchShoppingServices(false);
};

/** The catalogue's entry for smart parking, where the centre offers it; asked for once, and after a failure with the list. */
const useSmartParkingService = (contentKey?: number): ShoppingService | undefined => {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(ConfigSelectors.footfallConfig)?.show_smart_parking === true;
  const serviceId = useAppSelector(ConfigSelectors.smartParkingConfig)?.shopping_service_id;
  const wantedId = isOffered ? serviceId : undefined;
  const [service, setService] = useState<ShoppingService>();
  const answeredId = useRef<number>(undefined);

  useEffect(() => {
    if (wantedId === undefined || wantedId === answeredId.current) return undefined;
    let isCurrent = true;
    dispatch(LoadingActions.load(LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST, fetchShoppingServices())).then(
      ({ value }) => {
        if (!isCurrent || !value.isSuccessful) return;
        answeredId.current = wantedId;
        setService(value.data?.find(({ id }) => id === wantedId));
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [dispatch, wantedId, contentKey]);

  return service;
};

/** Heads the home sections: the centre's logos, and the way into its smart parking. */
export const MainHeaderBar = ({ isVisible, contentKey, onLayout, style }: MainHeaderBarProps) => {
  const dispatch = useAppDispatch();
  const horizontalLogo = useAppSelector(NavSelectors.horizontalHeaderLogoUrl);
  const mainLogo = useAppSelector(NavSelectors.mainHeaderLogoUrl);
  const smartParkingService = useSmartParkingService(contentKey);
  const { headerTopPadding } = useLoyaltyBannerState();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    });
    fading.start();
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
      {smartParkingService && (
        <PressArea onPress={() => dispatch(runFeatureTask('handleSmartParkingNavigation'))} style={styles.smartParking}>
          <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.smartParkingLabel}>
            {smartParkingService.title}
          </AppText>
          <AppImage source={Images.icCar} tintColor={Colors.gray100} style={styles.smartParkingIcon} />
        </PressArea>
      )}
      <AppImage source={mainLogo} priority="high" style={styles.mainLogo} />
    </Animated.View>
  );
};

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
