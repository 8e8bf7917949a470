import { ExclusiveContent } from './ExclusiveContent';

interface ExclusiveContentTabProps {
  contentConfig: { exclusive_channel_id?: string | number };
}

/** A channel's page as a tab of its own. */
export const ExclusiveContentTab = ({ contentConfig }: ExclusiveContentTabProps) => (
  <ExclusiveContent withNavHeaderBar={false} channelId={contentConfig.exclusive_channel_id} />
);
