/*
 * Loads the shopping services and shows a bar that leads to the personal shoppers. It appears just
 * when the answer holds both a service with a personal shopper category and one with a fashion
 * category. A press hands both on to the navigation: the filtered list and the one fashion
 * service.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { shoppingService } from '@/features/shopping/services/shoppingService';
import { navigatePersonalShopperServicesList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

/** Leads to the personal shoppers, where the centre has some. */
export const WarningBar = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Until data is there the list is empty and the bar takes no room, so what stands below moves
  // down when it appears.
  const { data: services = [] } = useSectionLoad(
    () => shoppingService.fetchShoppingServices(false),
    LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST,
  );
  const personalShopperData = services.filter(({ personalShopperCategory }) => personalShopperCategory);
  // The first match in the order of the answer wins. It need not be among the personal shoppers.
  const service = services.find(({ fashionCategory }) => fashionCategory);

  // Checked after all hooks, which must run in the same order in every render. From here on
  // `service` is known to be defined, which the press handler relies on.
  if (personalShopperData.length === 0 || !service) return null;
  // JSX drops the line break between the two texts, so a space between them has to come from the
  // texts themselves.
  return (
    <PressArea
      onPress={() => dispatch(navigatePersonalShopperServicesList({ personalShopperData, service }))}
      style={[styles.bar, style]}
    >
      <AppImage source={Images.icBag} tintColor={Colors.pink50} style={styles.icon} />
      <AppText style={styles.label}>
        <AppText style={styles.mainLabel}>{text('warning_bar_main_label')}</AppText>
        {text('warning_bar_label')}
      </AppText>
      <AppImage source={Images.icArrowForward} tintColor={Colors.gray0} style={styles.icon} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.gray100,
  },
  icon: { width: 16, height: 16 },
  label: { ...fonts.lato.medium, flex: 1, fontSize: 13, lineHeight: 18, color: Colors.gray0 },
  mainLabel: fonts.lato.bold,
});
