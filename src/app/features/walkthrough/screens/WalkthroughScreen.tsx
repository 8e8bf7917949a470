/*
 * Shows the configured introduction pages and offers three ways out: skipping to the main screen,
 * signing up or logging in. Pages come from the remote configuration and their pictures from the
 * navigation state, matched by page id.
 */
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { navigateMain, navigateUserAuthLogin, navigateUserAuthSignUp } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NavActions, NavSelectors } from '@/store/nav/navSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

import { WalkthroughPage } from '../components/WalkthroughPage';

/**
 * Built anew at each press; fromOnboarding comes after the spread, so it wins over a key of the
 * same name.
 */
const startOnboarding = () => ({
  ...navigationCallbackTo('onboarding'),
  fromOnboarding: true,
});

/** What the app is for, on the first start. Whichever way the visitor leaves it, it does not come again. */
const WalkthroughScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const pages = useAppSelector(ConfigSelectors.walkthroughConfig)?.pages ?? [];
  const images = useAppSelector(NavSelectors.walkthroughPageImages);

  // Wraps a way out into a press handler. The write to the device is not awaited, so a slow one
  // cannot hold up the navigation, while the store already knows the new state when the next
  // screen opens.
  const leaveBy = (open: () => void) => () => {
    void attempt(LocalStorage.storeWalkthroughShownState(true));
    dispatch(NavActions.setWalkthroughShownState(true));
    open();
  };

  return (
    <BaseOnboarding
      walkthrough
      onSkipButtonPress={leaveBy(() => navigateMain(true))}
      onFinishButtonPress={leaveBy(() => navigateUserAuthSignUp(startOnboarding()))}
      onLoginButtonPress={leaveBy(() => navigateUserAuthLogin(startOnboarding()))}
    >
      {pages.map(({ id }) => (
        <WalkthroughPage key={id} image={images[id]} words={text(`walkthrough_screen_page_${id}`)} />
      ))}
    </BaseOnboarding>
  );
};

export default WalkthroughScreen;
