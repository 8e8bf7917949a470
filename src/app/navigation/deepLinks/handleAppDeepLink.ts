import { deepLinkRouter } from '@/navigation/deepLinks/deepLinkRouter';
import { reportFailure } from '@/platform/reportFailure';

/** Does what the link asks for; whatever is wrong with it, the app goes on. */
export const handleAppDeepLink = ({ url }: { url: string }): void => {
  try {
    deepLinkRouter.evaluate(url);
  } catch (error) {
    // Not a link of ours.
    reportFailure('Reading a link', error);
  }
};
