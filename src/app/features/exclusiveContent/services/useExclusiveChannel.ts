import { ConfigSelectors } from '@/store/config/configSlice';
import type { ExclusiveChannelConfig } from '@/store/config/remoteConfiguration';
import { useAppSelector } from '@/store/hooks';

/** The channel with this id, in the same type as the configuration writes it; none without an id. */
export const useExclusiveChannel = (channelId?: string | number): ExclusiveChannelConfig | undefined =>
  useAppSelector((state) =>
    channelId === undefined
      ? undefined
      : ConfigSelectors.exclusiveChannelsConfig(state)?.channels?.find(({ id }) => id === channelId),
  );
