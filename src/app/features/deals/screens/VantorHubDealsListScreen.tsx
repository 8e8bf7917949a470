/*
 * Hands the route's parameters to the list as props, so their names must match.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { VantorHubDealsList } from '../components/VantorHubDealsList';

const VantorHubDealsListScreen = () => (
  <VantorHubDealsList withNavHeaderBar {...useScreenParams<'VantorHubDealsList'>()} />
);

export default VantorHubDealsListScreen;
