/*
 * Draws one service as a fixed-width card: a face with the icon, a tag and, for exclusive
 * services, a crown, with the title beneath. A press dispatches the navigateList task, which opens
 * either the registration dialog or the services list with this service selected. Colour and line
 * count come from the configuration, and the title's height follows from the line count, so cards
 * with short and long titles line up.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Shadows } from '@/constants/Shadows';
import { fonts } from '@/constants/fonts';
import { ExclusiveContentIcon } from '@/features/exclusiveContent/components/ExclusiveContentIcon';
import { showRegisterForExclusiveContentDialog } from '@/features/exclusiveContent/store/showRegisterForExclusiveContentDialog';
import { navigateShoppingServicesList } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { UserSelectors } from '@/store/user/userSlice';

import {
  SHOPPING_SERVICE_CARD_LIST_ITEM_CARD_HEIGHT,
  SHOPPING_SERVICE_CARD_LIST_ITEM_TEXT_SIZE,
  SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH,
} from './shoppingServiceCardSizes';
import { ShoppingServiceCardListItemTag } from './ShoppingServiceCardListItemTag';

interface ShoppingServiceCardListItemProps {
  item: ShoppingService;
  isSelected: boolean;
  /** All services of the list that the card stands in. */
  data: ShoppingService[];
}

/** Selects a service; an exclusive one invites guests to register. */
const navigateList =
  ({ id, title, isExclusive }: ShoppingService, data: ShoppingService[]): StoreTask<void> =>
  (dispatch, getState) => {
    // The dialog is asked for by the key of the current route. Without a current route there is no
    // key, and the press leads to the list.
    const routeKey = navigationService.getCurrentRoute()?.key;
    // Login is read from getState at the press, so the card needs no subscription to the user and
    // cannot act on an old answer. An exclusive service leads a guest to the dialog but a
    // logged-in user to the list; any other service leads both to the list.
    dispatch(
      isExclusive && routeKey && !UserSelectors.isUserLogged(getState())
        ? showRegisterForExclusiveContentDialog(routeKey)
        : navigateShoppingServicesList({ data, selectedServiceId: id, selectedServiceTitle: title }),
    );
  };

/**
 * memo compares the props by identity, so a parent should pass the same data array from render to
 * render; a fresh array each time would redraw every card.
 */
export const ShoppingServiceCardListItem = memo(function ShoppingServiceCardListItem({
  item,
  isSelected,
  data,
}: ShoppingServiceCardListItemProps) {
  const dispatch = useAppDispatch();
  // Two lines when the configuration or the number is missing. The title then takes 16 × 2 = 32
  // even if its words fill one line only.
  const lines = useAppSelector(ConfigSelectors.shoppingServicesConfig)?.item_card_title_max_lines ?? 2;
  const selectedColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const { isExclusive } = item;

  return (
    <PressArea aria-selected={isSelected} onPress={() => dispatch(navigateList(item, data))} style={styles.card}>
      <View style={[styles.face, isExclusive && styles.exclusiveFace]}>
        <ImageOrSvg
          imageStyle={styles.icon}
          svgHeight={52}
          svgWidth={42}
          tintColor={isExclusive ? Colors.white1 : undefined}
          url={item.icon}
        />
        <ShoppingServiceCardListItemTag item={item} />
        {isExclusive && <ExclusiveContentIcon noBackground style={styles.crown} />}
      </View>
      <AppText
        ellipsizeMode="tail"
        numberOfLines={lines}
        style={[
          styles.title,
          { height: SHOPPING_SERVICE_CARD_LIST_ITEM_TEXT_SIZE * lines },
          isSelected && { color: selectedColor },
        ]}
      >
        {item.title}
      </AppText>
    </PressArea>
  );
});

/**
 * Title height and lineHeight rest on the same constant; changing one alone would cut lines or
 * leave a gap. The exclusive background wins because it comes after the white one in the style
 * array, and the crown is positioned absolutely so that it does not push the icon off centre.
 */
const styles = StyleSheet.create({
  card: { width: SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH, gap: 10 },
  face: {
    ...Shadows.dp2,
    height: SHOPPING_SERVICE_CARD_LIST_ITEM_CARD_HEIGHT,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white1,
  },
  exclusiveFace: { backgroundColor: Colors.shark },
  icon: { width: 42, height: 42 },
  crown: { position: 'absolute', bottom: 11 },
  title: {
    ...fonts.lato.bold,
    fontSize: 13,
    lineHeight: SHOPPING_SERVICE_CARD_LIST_ITEM_TEXT_SIZE,
    textAlign: 'center',
    color: Colors.mineShaft1,
  },
});
