/*
 * Shows the booking buttons of the selected service in a row above the bottom inset. The service's
 * id is matched to a bookable kind through the configuration, and a dispatched task turns kind,
 * user, translations, service and event selection into button props. Without a matching kind
 * nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import type { EventSelection } from '@/features/booking/store/fetchSpecialEventUnit';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { findServiceFeature } from '../findServiceFeature';
import { getQUVAShoppingServicesListBottomButtons } from '../store/getQUVAShoppingServicesListBottomButtons';

interface ShoppingServicesListBottomButtonsProps {
  service?: Partial<ShoppingService>;
  /**
   * The kind is found by this id alone, not by service.id, so both props must mean the same
   * service. Undefined matches no kind and gives no buttons.
   */
  selectedServiceId?: number;
  /** What an event is booked with. */
  extraData?: EventSelection;
}

/**
 * A kind missing here gets no button even if the configuration ties it to the service, as with
 * PERSONAL_SHOPPER or the two queue kinds. If two sections share an id, the earlier entry wins. as
 * const keeps the type of kind down to these entries.
 */
const bookableKinds = [
  QUVAConfigType.PARKING_SPOT,
  QUVAConfigType.MEETING_PODS,
  QUVAConfigType.CO_WORKING,
  QUVAConfigType.CYCLING_HUB,
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
  QUVAConfigType.PERSONAL_SHOPPER_PREMIUM,
  QUVAConfigType.PERSONAL_SHOPPER_COLORING,
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE,
  QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS,
  QUVAConfigType.CHRISTMAS,
  QUVAConfigType.HOSPITAL_TEDDORA,
  QUVAConfigType.OBRU,
] as const;

/** At the foot of a service that can be booked: the button for it. */
export const ShoppingServicesListBottomButtons = ({
  service,
  selectedServiceId,
  extraData,
}: ShoppingServicesListBottomButtonsProps) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const translations = useAppSelector(ConfigSelectors.translationsConfig);
  const user = useAppSelector(UserSelectors.user);
  const kind = useAppSelector((state) => findServiceFeature(state, selectedServiceId, bookableKinds));

  // Must stay below the hooks: kind can appear or vanish between renders, and React needs the same
  // hooks in the same order each time.
  if (!kind) return null;
  // Runs in every render, so the buttons follow user and translations. The task has to return its
  // array directly, as it is mapped right below.
  const buttons = dispatch(getQUVAShoppingServicesListBottomButtons(translations, user, kind, service, extraData));
  // Labels are the keys and must differ within the row. Key and both styles come after the spread
  // and so win over what a button brings along. A bottom inset of 34 gives a margin of 44.
  return (
    <View style={[styles.row, { marginBottom: bottom + 10 }]}>
      {buttons.map((button) => (
        <ActionButton
          {...button}
          key={button.label}
          labelStyle={kind === QUVAConfigType.HOSPITAL_TEDDORA && styles.teddoraLabel}
          style={styles.button}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, height: defaultActionButtonHeight, marginTop: 12, marginHorizontal: 16, paddingVertical: 0 },
  teddoraLabel: { color: Colors.brown50 },
});
