import { plazanetRequestHandler } from '@/features/userAuth/services/plazanetRequestHandler';
import { vantorHubPlazanetAPI } from '@/features/userAuth/services/vantorHubPlazanetAPI';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { splashScreen } from '@/platform/splashScreen';
import { appStore } from '@/store/appStore';

/** Ties together what may not import each other. Runs once, before anything is drawn or asked for. */
export const setUp = (): void => {
  void splashScreen.keep();
  // The client sends the platform's current token with each request.
  vantorHubPlazanetAPI.setReduxStore(appStore);
  // A session that has ended is renewed below the screens, by a task that knows them.
  plazanetRequestHandler.setSilentSignIn(
    async () => (await import('@/features/userAuth/store/silentSignIn')).silentSignIn,
  );
  // Links, tabs and panels start tasks of features that they do not know.
  setFeatureTaskLoaders(featureTaskLoaders);
};
