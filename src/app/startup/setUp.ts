import { ownWords } from '@/constants/ownWords';
import { vantorHubDealsAPI } from '@/features/deals/services/vantorHubDealsAPI';
import { vantorHubPlazanetAPI } from '@/features/userAuth/services/vantorHubPlazanetAPI';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { showSnackbar } from '@/notices/snackbar';
import { splashScreen } from '@/platform/splashScreen';
import { setCopyNotice } from '@/services/links';
import { getText } from '@/services/useText';
import { appStore } from '@/store/appStore';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';

/** Ties together what may not import each other. Runs once, before anything is drawn or asked for. */
export const setUp = (): void => {
  void splashScreen.keep();
  // These clients send the platform's current token with each request.
  vantorHubPlazanetAPI.setReduxStore(appStore);
  vantorHubDealsAPI.setAppStore(appStore);
  // Links, tabs and panels start tasks of features that they do not know.
  setFeatureTaskLoaders(featureTaskLoaders);
  setCopyNotice(() => {
    const message = getText(appStore.getState(), 'general_link_copied_label') || ownWords.linkCopied;
    return appStore.dispatch(showSnackbar(message, AlertType.SUCCESS, true));
  });
};
