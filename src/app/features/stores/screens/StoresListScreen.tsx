/*
 * Shows the list of stores as a screen of its own, with header, search and filter.
 */
import { useRoute } from '@react-navigation/native';

import { StoresList } from '../components/StoresList';

const StoresListScreen = () => {
  // A route opened without parameters lists all the stores, not just the bookable ones.
  const { withBooking = false } = (useRoute().params ?? {}) as { withBooking?: boolean };
  return <StoresList withNavHeaderBar withBooking={withBooking} />;
};

export default StoresListScreen;
