/*
 * Loads the centre's services and sorts them by their category flags into a fashion block and up
 * to three more: family, parking and work. While the load runs, the view keeps a fixed height with
 * a loading indicator in it. All blocks share the same handlers: one opens the short list with the
 * services regrouped, the other starts the flow of the tapped service.
 */
import { StyleSheet, View } from 'react-native';

import { useStorageUrl } from '@/components/image/useStorageUrl';
import { Loading } from '@/components/loading/Loading';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { navigateShoppingServicesShortList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { loadShoppingServices } from '../store/loadShoppingServices';
import { type ServiceFlow, startServiceFlow } from '../store/startServiceFlow';
import { BlockSeparator, FashionBlock, ServicesBlock } from './ServicesBlock';

interface ShoppingServicesCardListProps {
  contentConfig: { banner?: string; see_all_button?: string };
}

const flowOrder: readonly ServiceFlow[] = [
  'STORE_CAR_LOCATION',
  'BOOK_BABY_STROLLER',
  QUVAConfigType.PERSONAL_SHOPPER,
  QUVAConfigType.SMART_PARKING,
  QUVAConfigType.CYCLING_HUB,
  QUVAConfigType.MEETING_PODS,
  QUVAConfigType.CO_WORKING,
  QUVAConfigType.PARKING_SPOT,
];

/**
 * One array outside the component, so that services keeps its identity between renders as long as
 * there is no data.
 */
const noServices: ShoppingService[] = [];

/** The centre's services in blocks. A tap starts the service at once. */
export const ShoppingServicesCardList = ({
  contentConfig: { banner, see_all_button: seeAllLabel },
}: ShoppingServicesCardListProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const personalShopperBanner = useStorageUrl(banner);
  const { data: services = noServices, isLoading } = useSectionLoad(
    loadShoppingServices,
    LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST,
  );

  // The blocks and the lists for the next screen are built from this, so a service without
  // isVisible appears in none of their categories.
  const visible = services.filter(({ isVisible }) => isVisible);
  // The first one flagged counts, so there is at most one for the whole screen. It is shown in the
  // block whose category flag it carries too.
  const highlighted = services.find(({ highlightedCategory }) => highlightedCategory);
  const mainPersonalShopper = visible.find(({ fashionCategory }) => fashionCategory);
  // filter has made a new array, so the in-place sort leaves the loaded data alone. A missing
  // mobileOrder counts as 0: the orders 2, none, 1 become none, 1, 2. Equal orders stay as loaded.
  const personalShoppers = visible
    .filter(({ personalShopperCategory }) => personalShopperCategory)
    .sort((one, other) => (one.mobileOrder ?? 0) - (other.mobileOrder ?? 0));

  // A service with several category flags appears in several blocks. highlighted is the service
  // itself or a falsy value. A block without services drops out with its title and separator, so a
  // centre with parking services only shows a single block here.
  const blocks = [
    {
      title: text('shopping_services_family_category_title'),
      services: visible.filter(({ familyCategory }) => familyCategory),
      highlighted: highlighted?.familyCategory && highlighted,
    },
    {
      title: text('shopping_services_parking_category_title'),
      services: visible.filter((service) => service.parkingCategory && !service.highlightedCategory),
      highlighted: highlighted?.parkingCategory && highlighted,
    },
    {
      title: text('shopping_services_work_category_title'),
      services: visible.filter(({ workCategory }) => workCategory),
      highlighted: highlighted?.workCategory && highlighted,
      work: true,
    },
  ].filter((block) => block.services.length > 0);

  const shared = {
    seeAllLabel,
    // Takes the lists of the latest render, so the short list opens with what is on screen now and
    // needs no load of its own to get them. The personal shoppers go along already sorted.
    onSeeAllPress: () =>
      dispatch(
        navigateShoppingServicesShortList({
          data: visible.filter(({ bookingCategory }) => bookingCategory),
          otherServicesData: visible.filter(({ infoCategory }) => infoCategory),
          personalShopperData: personalShoppers,
          mainPersonalShopperData: mainPersonalShopper,
          highlightedData: highlighted,
          personalShopperBanner,
        }),
      ),
    // void drops what dispatch returns, so the handler gives nothing back to the block that calls
    // it.
    onPress: (service: ShoppingService) => void dispatch(startServiceFlow(service, flowOrder, personalShoppers)),
  };

  // The fixed height holds only while loading; afterwards the style is false and the blocks set
  // the height. Titles serve as keys, so the translated block titles must differ.
  return (
    <View style={isLoading && styles.coming}>
      {mainPersonalShopper && (
        <>
          <FashionBlock
            {...shared}
            banner={personalShopperBanner}
            service={mainPersonalShopper}
            title={text('shopping_services_fashion_category_title')}
          />
          <BlockSeparator />
        </>
      )}
      {blocks.map((block) => (
        <View key={block.title}>
          <ServicesBlock {...shared} {...block} />
          <BlockSeparator />
        </View>
      ))}
      <Loading
        animateShowing={false}
        handleAndroidBackPress={false}
        show={isLoading}
        style={[loadingPlaceholderStyle, styles.loading]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // About what a centre's blocks take, so that little moves when they come.
  coming: { height: 934 },
  // Where whoever scrolls down comes upon it.
  loading: { justifyContent: 'flex-start', paddingTop: 120, backgroundColor: Colors.alabaster },
});
