/*
 * Renders an icon for each catalogue service that the visitor has in use, and opens what belongs
 * to it on a press. `useCatalogue` loads the list into local state, and each icon then asks the
 * store, with the current time, whether its service is active; the others render nothing. The use
 * that is found decides the rest: parking gets a pill of its own, a booking opens its details, a
 * pushchair cannot be pressed, and what remains opens the store car modal.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ImageRequireSource, StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { shoppingService } from '@/features/shopping/services/shoppingService';
import { showStoreCarLocationBaseModal } from '@/notices/baseModals';
import { useTimedSelector } from '@/services/useTimedSelector';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findActiveService } from '../services/activeServices';
import { openBookingDetails } from '../store/openBookingDetails';
import { OngoingParkingPill } from './OngoingParkingPill';

/** Events have pictures of their own, in place of the centre's. */
const eventIcons: Partial<Record<string, ImageRequireSource>> = {
  [QUVAConfigType.CHRISTMAS]: Images.icSantaClaus,
  [QUVAConfigType.HOSPITAL_TEDDORA]: Images.icBear,
};

/** The centre's services in its own order; none when they cannot be had. */
const useCatalogue = (): ShoppingService[] => {
  const dispatch = useAppDispatch();
  const [catalogue, setCatalogue] = useState<ShoppingService[]>([]);

  // A ref rather than state, because it must show at once: mount and focus can both ask for the
  // list with no render between them, and the second call has to find it set.
  const isLoading = useRef(false);

  // Does nothing while a load is running or once a list has arrived. A failed or empty answer
  // leaves the catalogue empty, so the next focus tries again.
  const loadIfMissing = async () => {
    if (isLoading.current || catalogue.length > 0) return;
    isLoading.current = true;
    const call = shoppingService.fetchShoppingServices(false);
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST, call));
    // Cleared before the answer is looked at, for failed ones too; left set, it would block later
    // loads.
    isLoading.current = false;
    if (value.isSuccessful && value.data) setCatalogue(value.data);
  };
  // The bar of a new booking appears below its result: it is complete when the visitor comes back.
  const loadAtOnce = useEffectEvent(() => void loadIfMissing());
  // Runs on mount only. The effect event spares `loadIfMissing` as a dependency, which is a new
  // function on each render.
  useEffect(() => loadAtOnce(), []);
  useNavigationEvents({ onFocus: () => void loadIfMissing() });

  return catalogue;
};

/** One for each service of the centre that the visitor uses now or soon; it leads there. */
export const ServiceIcons = () => useCatalogue().map((service) => <ServiceIcon key={service.id} service={service} />);

const ServiceIcon = ({ service }: { service: ShoppingService }) => {
  const dispatch = useAppDispatch();
  // Takes the time as well as the state, since a service can become active by the clock alone,
  // without a change in the store.
  const active = useTimedSelector((state, now) => findActiveService(state, service.id, now));
  // The early returns stand after the hooks, whose order must stay the same when a service becomes
  // active or ends.
  if (!active) return null;
  if (active.use === 'parking') return <OngoingParkingPill />;

  const navigateReservations = () => {
    // Parking has returned above and the pushchair's button is disabled, so the other branch
    // serves the remaining uses.
    if (active.use === 'booking') void dispatch(openBookingDetails(active.kind, active.booking));
    else dispatch(showStoreCarLocationBaseModal({ item: service }));
  };
  // Bookings of a kind outside the table, and all other uses, fall back to the service's own icon.
  const eventIcon = active.use === 'booking' ? eventIcons[active.kind] : undefined;

  return (
    <PressArea
      accessibilityLabel={service.serviceTitle ?? service.title}
      // A borrowed pushchair is given back at its station.
      disabled={active.use === 'babyStroller'}
      onPress={navigateReservations}
      style={styles.circle}
    >
      {eventIcon ? (
        <AppImage source={eventIcon} style={styles.icon} tintColor={Colors.gray0} />
      ) : (
        <ImageOrSvg
          imageStyle={styles.icon}
          svgHeight={24}
          svgWidth={24}
          tintColor={Colors.gray0}
          url={service.icon ?? ''}
        />
      )}
    </PressArea>
  );
};

/**
 * The radius of 22 is half of 44, which makes the square a circle. `ShoppingServiceBanner` gives
 * its row the same height of 44, so change both together.
 */
const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.gray100,
  },
  icon: { width: 24, height: 24 },
});
