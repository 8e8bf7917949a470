/*
 * Shows the channel named in the route's parameters, with the navigation header bar switched on.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { ExclusiveContent } from '../components/ExclusiveContent';

const ExclusiveContentScreen = () => (
  <ExclusiveContent withNavHeaderBar channelId={useScreenParams<'ExclusiveContent'>().channelId} />
);

export default ExclusiveContentScreen;
