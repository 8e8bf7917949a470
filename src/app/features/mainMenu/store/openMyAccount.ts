/*
 * Builds the account submenu from one snapshot of the store and opens it. Profile and consents are
 * always there, first and last; the card and payment entries come between them, depending on
 * configuration flags and on what is registered.
 */
import { navigateSubMenu } from '@/navigation/navigate';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

/** Opens what a visitor can change about the account, as far as the centre offers it. */
export const openMyAccount = (): StoreTask<void> => (_, getState) => {
  const state = getState();
  const offers = ConfigSelectors.footfallConfig(state);
  // Parking must be switched on and at least one plate or payment method registered. A list that
  // is missing or empty counts as none.
  const paysForParking =
    offers?.show_smart_parking === true &&
    [SmartParkingSelectors.licensePlates(state), SmartParkingSelectors.paymentMethods(state)].some(
      (registered) => registered && registered.length > 0,
    );
  const item = (label: string, type: string) => ({
    name: getText(state, `main_menu_screen_my_account_sub_item_${label}_label`),
    type,
  });

  navigateSubMenu({
    myAccount: true,
    subItems: [
      item('edit_profile', 'edit_profile'),
      ...(offers?.show_rovanta_feature === true ? [item('associate_card', 'associate_rovanta_card')] : []),
      ...(paysForParking ? [item('payment_methods', 'payment_methods'), item('billing_data', 'billing_data')] : []),
      item('consents', 'consents'),
    ],
  });
};
