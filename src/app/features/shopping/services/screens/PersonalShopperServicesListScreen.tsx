/*
 * Shows the personal shopper services in a card below a title, on top of a picture that stays in
 * place while the content scrolls. The services come from the navigation params or, if those are
 * missing, from what is stored on the device. A tap on a service opens its details. The stored
 * list is read after the first render, so a visitor who arrives without params sees the card
 * filled a moment later.
 */
import { useEffect, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { IS_IOS } from '@/constants/platform';
import { textStyles } from '@/constants/textStyles';
import { navigateShoppingServicesListDetails } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { ServicesCard } from '../components/ServicesCard';

/**
 * Read once when the module loads, because the styles below are built from it outside the
 * component. The sizes therefore do not follow a later change of the window.
 */
const window = Dimensions.get('window');
const headerPicture = 'public/assets/personal_shopper.png';

/**
 * The workshops kind is also given to ServicesCard as otherKind, so the two have to be changed
 * together.
 */
const kinds = [
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
  QUVAConfigType.PERSONAL_SHOPPER_PREMIUM,
  QUVAConfigType.PERSONAL_SHOPPER_COLORING,
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE,
  QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS,
] as const;

/** What the device knows of the catalogue, for who comes without services. */
const useKnownServices = (isNeeded: boolean): ShoppingService[] => {
  // Stays an empty array until the read has ended, and for good when nothing is stored or the
  // services are not needed. Callers can filter and search it without a check.
  const [services, setServices] = useState<ShoppingService[]>([]);
  // Skips the storage read when the params already brought the services. If isNeeded turns true
  // later, the effect runs again and reads then.
  useEffect(() => {
    if (isNeeded) void LocalStorage.getShoppingServicesData().then((known) => known && setServices(known));
  }, [isNeeded]);
  return services;
};

/** What the personal shoppers offer. */
const PersonalShopperServicesListScreen = () => {
  const params = useScreenParams<'PersonalShopperServicesList'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const picture = useStorageUrl(headerPicture);
  const known = useKnownServices(!params.personalShopperData);

  // Only null or undefined leads to the stored services; an empty array from the params is kept
  // and shown as it is. Stored ones must have a personal shopper category and be visible, while
  // those from the params are taken without a filter.
  const services =
    params.personalShopperData ??
    known.filter(({ personalShopperCategory, isVisible }) => personalShopperCategory && isVisible);
  // Supplies the title alone. The stored list is filled only when personalShopperData is missing,
  // so with that param present the title depends on the service param.
  const service = params.service ?? known.find(({ fashionCategory }) => fashionCategory);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.transparent} barStyle={IS_IOS ? 'light-content' : 'dark-content'} />
      {picture && (
        // A low window would not show the whole picture in its full width.
        <AppImage
          contentPosition="top"
          fit="cover"
          priority="high"
          source={{ uri: picture }}
          // On iPhones it begins behind the status bar and is as much higher, so that the words stay above what it shows.
          style={[styles.picture, { height: top + 0.43 * window.height }]}
        />
      )}
      <HeaderBar backIconTintColor={Colors.gray0} backgroundColor={Colors.transparent} style={styles.header} />
      <ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.texts}>
          <AppText style={styles.title}>{service?.serviceTitle}</AppText>
          <AppText style={styles.description}>{text('quva_personal_shopper_list_screen_description_label')}</AppText>
        </View>
        <ServicesCard
          kinds={kinds}
          onPress={(data) => dispatch(navigateShoppingServicesListDetails({ data }))}
          otherKind={QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS}
          services={services}
        />
      </ScrollView>
    </View>
  );
};

/**
 * The picture and the texts are fractions of the window height so that they keep their relation on
 * different devices. At a height of 800 and a top inset of 40 the picture begins at -8 and is 40 +
 * 344 = 384 high, and the text block takes at least 192. The picture is positioned absolutely and
 * rendered before the header and the scroll view, which puts it behind both.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  picture: { position: 'absolute', top: -0.01 * window.height, width: window.width },
  header: { borderBottomWidth: 0 },
  // Leaves room for what the picture shows between the words and the card.
  texts: { minHeight: 0.24 * window.height, gap: 8, paddingHorizontal: 20, paddingBottom: 100 },
  title: { ...textStyles.title, textAlign: 'center', color: Colors.gray0 },
  description: { ...textStyles.lead, textAlign: 'center', color: Colors.gray0 },
});

export default PersonalShopperServicesListScreen;
