import { browserHistory } from '@/platform/browserHistory';

/** In the browser its own Back is the hardware button. */
export const hardwareBack = {
  listen: (handlePress: () => boolean) => browserHistory.listen({ onBack: handlePress }),
};
