import { BackHandler, type NativeEventSubscription } from 'react-native';

let subscription: NativeEventSubscription | undefined;
let isRenewing = false;

/**
 * The phone asks the latest subscriber first, and the navigation library has a subscription of its own that goes back
 * a screen. Ours is therefore renewed after each new interest in presses, when all effects of the same drawing have run.
 */
export const hardwareBack = {
  listen: (handlePress: () => boolean) => {
    subscription ??= BackHandler.addEventListener('hardwareBackPress', handlePress);
    if (isRenewing) return;
    isRenewing = true;
    setTimeout(() => {
      isRenewing = false;
      subscription?.remove();
      subscription = BackHandler.addEventListener('hardwareBackPress', handlePress);
    }, 0);
  },
};
