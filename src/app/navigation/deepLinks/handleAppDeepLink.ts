import { deepLinkRouter } from '@/navigation/deepLinks/deepLinkRouter';

/** Does what the link asks for; whatever is wrong with it, the app goes on. */
export const handleAppDeepLink = ({ url }: { url: string }): void => {
  try {
    deepLinkRouter.evaluate(url);
  } catch {
    // Not a link of ours.
  }
};
