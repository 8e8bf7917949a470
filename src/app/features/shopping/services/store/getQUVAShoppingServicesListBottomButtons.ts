/*
 * Builds the button that books a service, with its label, colour and press handler chosen by the
 * kind of booking. The same button serves two screens: the handler looks at the current route when
 * pressed and either starts the booking flow, opens the details or invites a guest to register. It
 * is a store task because those steps need dispatch.
 */
import type { EventSelection } from '@/features/booking/store/fetchSpecialEventUnit';
import { showRegisterForExclusiveContentDialog } from '@/features/exclusiveContent/store/showRegisterForExclusiveContentDialog';
import { Colors } from '@/constants/Colors';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateShoppingServicesListDetails } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import type { User } from '@/store/user/userRecords';

/**
 * The label is finished text, not a key, and the colour is a value ready for use.
 */
export interface ServiceButton {
  label: string;
  color: string;
  onPress: () => void;
}

/**
 * Shared by the six kinds below, so a change here alters all of their labels.
 */
const personalShopperKey = 'shopping_services_list_screen_quva_personal_shopper_book_button';

/** Kinds without a line of their own are simply booked. */
const labelKeys: Partial<Record<QUVAConfigType, string>> = {
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: personalShopperKey,
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: personalShopperKey,
  [QUVAConfigType.OBRU]: personalShopperKey,
  [QUVAConfigType.CHRISTMAS]: 'shopping_services_list_screen_christmas_quva_book_button',
  [QUVAConfigType.HOSPITAL_TEDDORA]: 'shopping_services_list_screen_hospital_teddora_quva_book_button',
};

/**
 * Kinds not listed here get the grey that is set where the button is built.
 */
const colors: Partial<Record<QUVAConfigType, string>> = {
  [QUVAConfigType.CHRISTMAS]: Colors.christmasRed10,
  [QUVAConfigType.HOSPITAL_TEDDORA]: Colors.yellow40,
};

/** The key of a screen begins with its name; that of the details begins with the same letters. */
const isOfServicesList = (routeKey = ''): boolean => /ShoppingServicesList(?=$|[-_])/.test(routeKey);

/** The button that books a service. From the list it leads to the service's details, where the same button books. */
export const getQUVAShoppingServicesListBottomButtons =
  (
    translations: Record<string, unknown> | undefined,
    user: User | null | undefined,
    quvaConfigType: QUVAConfigType,
    service?: Partial<ShoppingService>,
    extraData?: EventSelection,
  ): StoreTask<ServiceButton[]> =>
  (dispatch) => {
    const startFlow = () => {
      // The route is read at the press, not when the button is built. 'ShoppingServicesList-x1' is
      // the list; 'ShoppingServicesListDetails-x1' isn't, as a 'D' follows the name where an end,
      // '-' or '_' is required. A missing key counts as empty and so isn't the list either.
      if (!isOfServicesList(navigationService.getCurrentRoute()?.key)) {
        // The flow's code is loaded on demand, so it starts a little after the press. This is the
        // one branch that uses extraData.
        void dispatch(runFeatureTask('startQUVAFlow', quvaConfigType, true, service, false, extraData));
      } else if (service?.isExclusive && !user) {
        dispatch(showRegisterForExclusiveContentDialog());
      } else {
        // Reached from the list by a signed-in user, or by anyone when the service isn't
        // exclusive. Only the service is passed on, without extraData.
        dispatch(navigateShoppingServicesListDetails({ data: service }));
      }
    };
    // A kind without a key of its own uses the general booking text. When the translations are
    // missing or the entry isn't a string, the label is empty but the button still works.
    const label = translations?.[labelKeys[quvaConfigType] ?? 'shopping_services_list_screen_quva_book_button'];
    return [
      {
        label: typeof label === 'string' ? label : '',
        color: colors[quvaConfigType] ?? Colors.gray100,
        onPress: startFlow,
      },
    ];
  };
