/*
 * Shows the one tutorial dialog that the general config names, unless storage says that it has
 * been shown before. `showAppTutorial` looks the name up in `tutorials` and dispatches the task
 * found there, which checks its own flag and opens its dialog. Closing the dialog sets the flag;
 * the booking tutorials can also lead straight on into a booking.
 */
import { startQUVAFlow } from '@/features/booking/store/startQUVAFlow';
import { quvaThunks } from '@/features/booking/store/quvaThunks';
import { navigatePersonalShopperOnboarding, navigatePersonalShopperServicesList } from '@/navigation/navigate';
import { hideDialog, showFootfallTutorialDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';

const showFootfallTutorial = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  // A missing features config counts as switched off.
  if (!ConfigSelectors.featuresConfig(getState())?.footfall) return;
  if (await LocalStorage.getFootfallTutorialShownState()) return;

  // Serves both the button and the dismissal, so either way of closing sets the flag. The write is
  // not awaited, and the dialog closes without waiting for storage.
  const finish = () => {
    void LocalStorage.storeFootfallTutorialShownState(true);
    dispatch(hideDialog());
  };
  dispatch(showFootfallTutorialDialog({ onActionButtonPress: finish, onDismiss: finish }));
};

/**
 * Personal shopping has screens of its own: the services list once its onboarding has been shown,
 * the onboarding before that. The other kinds go through `startQUVAFlow`.
 */
const startBooking =
  (quvaConfigType: QUVAConfigType): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (quvaConfigType !== QUVAConfigType.PERSONAL_SHOPPER) {
      await dispatch(startQUVAFlow(quvaConfigType, true));
    } else if (await LocalStorage.getQUVAOnboardingShownState(quvaConfigType)) {
      dispatch(navigatePersonalShopperServicesList({}));
    } else {
      dispatch(navigatePersonalShopperOnboarding({}));
    }
  };

/**
 * The flag is kept per booking kind, so having seen one tutorial does not hold back another. The
 * promise settles once the dialog has been requested, not when it is closed.
 */
const showQUVATutorial =
  (quvaConfigType: QUVAConfigType): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (await LocalStorage.getQUVATutorialShownState(quvaConfigType)) return;

    const finish = () => {
      void LocalStorage.storeQUVATutorialShownState(quvaConfigType, true);
      dispatch(hideDialog());
    };
    dispatch(
      quvaThunks.showQUVATutorialDialog({
        quvaConfigType,
        onDismiss: finish,
        // Sets the flag and hides the tutorial before the booking starts, so that the hiding
        // cannot hit a dialog opened by the booking.
        onBookButtonPress: () => {
          finish();
          void dispatch(startBooking(quvaConfigType));
        },
      }),
    );
  };

/**
 * The keys must match the config's `app_tutorial_to_show` values exactly. An unknown or missing
 * name finds no entry, and nothing is shown.
 */
const tutorials = new Map<string | undefined, () => StoreTask<Promise<void>>>([
  ['footfall', showFootfallTutorial],
  ['parking_spot', () => showQUVATutorial(QUVAConfigType.PARKING_SPOT)],
  ['meeting_pods', () => showQUVATutorial(QUVAConfigType.MEETING_PODS)],
  ['co_working', () => showQUVATutorial(QUVAConfigType.CO_WORKING)],
  ['cycling_hub', () => showQUVATutorial(QUVAConfigType.CYCLING_HUB)],
  ['personal_shopper', () => showQUVATutorial(QUVAConfigType.PERSONAL_SHOPPER)],
]);

/**
 * Explains the feature that the centre has chosen, until the visitor has closed the explanation once. Nothing runs it yet:
 * the centres have not said when it should come.
 */
export const showAppTutorial = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const show = tutorials.get(ConfigSelectors.generalConfig(getState())?.app_tutorial_to_show);
  if (show) await dispatch(show());
};
