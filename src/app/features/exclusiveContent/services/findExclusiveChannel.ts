import type { ExclusiveChannelConfig } from '@/store/config/remoteConfiguration';

/** A number does not find a channel whose id is the text of that number. */
export const findExclusiveChannel = (
  section: { channels?: ExclusiveChannelConfig[] } | undefined,
  id: unknown,
): ExclusiveChannelConfig | undefined => section?.channels?.find((channel) => channel.id === id);
