/*
 * Groups services by category into blocks and starts the matching flow when one is tapped. Lists,
 * the highlighted service and the banner arrive through the navigation params; the screen sorts
 * them into blocks and keeps no state. Taps in the blocks share one handler, which dispatches
 * startServiceFlow, while the last row opens the list of other services.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateOtherShoppingServicesList } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { BlockSeparator, FashionBlock, ServicesBlock } from '../components/ServicesBlock';
import { type ServiceFlow, startServiceFlow } from '../store/startServiceFlow';

/**
 * Handed to startServiceFlow with each tapped service. It stands outside the component because it
 * depends on nothing that is rendered, and readonly keeps callers from reordering it.
 */
const flowOrder: readonly ServiceFlow[] = [
  'STORE_CAR_LOCATION',
  QUVAConfigType.CYCLING_HUB,
  QUVAConfigType.MEETING_PODS,
  QUVAConfigType.CO_WORKING,
  QUVAConfigType.PARKING_SPOT,
  'BOOK_BABY_STROLLER',
  QUVAConfigType.SMART_PARKING,
  QUVAConfigType.PERSONAL_SHOPPER,
];

/** All services that can be started from the app, and the way to the others. */
const ShoppingServicesShortListScreen = () => {
  // Both lists default to empty arrays, so filtering works without params and the other services
  // screen always gets an array. The remaining params may stay undefined: without
  // mainPersonalShopperData the fashion block and its separator are left out.
  const {
    data: services = [],
    otherServicesData = [],
    personalShopperData,
    mainPersonalShopperData,
    highlightedData: highlighted,
    personalShopperBanner,
  } = useScreenParams<'ShoppingServicesShortList'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Added to the margin below the last row, so that it can be scrolled clear of the system area:
  // an inset of 34 gives 54.
  const { bottom } = useSafeAreaInsets();

  // Computed ahead of the markup because it is needed twice, for the check that drops the block
  // with its separator and for the block itself.
  const familyServices = services.filter(({ familyCategory }) => familyCategory);
  // personalShopperData goes along with any service, not just the personal shopper, so the blocks
  // need not know which flow a tap will start.
  const navigateToServiceDetails = (service: ShoppingService) =>
    void dispatch(startServiceFlow(service, flowOrder, personalShopperData));

  // The parking and work blocks are rendered even when their lists are empty, unlike the fashion
  // and family ones. The highlighted service reaches a block only if it carries that block's
  // category; otherwise the block gets a falsy value. Services marked as highlighted are taken out
  // of the parking list, while the family and work lists keep them. The filters are independent,
  // so a service with both a family and a work category appears in both blocks.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar backgroundColor={ScreenColors.main} title={text('shopping_services_screen_digital_services_title')} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {mainPersonalShopperData && (
          <>
            <FashionBlock
              banner={personalShopperBanner}
              onPress={navigateToServiceDetails}
              service={mainPersonalShopperData}
              title={text('shopping_services_fashion_category_title')}
            />
            <BlockSeparator />
          </>
        )}
        {familyServices.length > 0 && (
          <>
            <ServicesBlock
              highlighted={highlighted?.familyCategory && highlighted}
              onPress={navigateToServiceDetails}
              services={familyServices}
              title={text('shopping_services_family_category_title')}
            />
            <BlockSeparator />
          </>
        )}
        <ServicesBlock
          highlighted={highlighted?.parkingCategory && highlighted}
          onPress={navigateToServiceDetails}
          services={services.filter((service) => service.parkingCategory && !service.highlightedCategory)}
          title={text('shopping_services_parking_category_title')}
        />
        <ServicesBlock
          highlighted={highlighted?.workCategory && highlighted}
          onPress={navigateToServiceDetails}
          services={services.filter(({ workCategory }) => workCategory)}
          title={text('shopping_services_work_category_title')}
          work
        />
        <BlockSeparator />
        <PressArea
          onPress={() => dispatch(navigateOtherShoppingServicesList({ otherServicesData }))}
          style={[styles.others, { marginBottom: bottom + 20 }]}
        >
          <AppImage source={Images.icInfo} style={styles.icon} tintColor={Colors.gray100} />
          <AppText style={styles.label}>{text('shopping_services_screen_other_services_title')}</AppText>
          <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.gray100} />
        </PressArea>
      </ScrollView>
    </View>
  );
};

/**
 * The label takes the free width and so pushes the arrow to the right edge. The bottom margin is
 * missing here because it depends on the inset, which is known only during render.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    paddingVertical: 16,
    paddingHorizontal: 16,
  },
  icon: { width: 24, height: 24 },
  label: { ...textStyles.row, flex: 1 },
  arrow: { width: 10, height: 16 },
});

export default ShoppingServicesShortListScreen;
