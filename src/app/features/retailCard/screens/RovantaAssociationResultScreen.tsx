/*
 * Shows one of two endings, chosen by the `remove` param, and leads on from there. Leaving runs
 * the callback that came with the route, so the screen does not know where it goes; only the offer
 * to add another card has a fixed target. Both endings are drawn by `CardResult`, which also
 * refreshes the account.
 */
import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { Images } from '@/constants/Images';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { CardResult } from '../components/CardResult';

/**
 * Replaces the whole history instead of adding to it: index 1 makes the card form the open screen,
 * with Main below it, so going back leads to Main and not to this result.
 */
const openAssociation = () =>
  navigationService.reset({ index: 1, routes: [{ name: 'Main' }, { name: 'RovantaAssociateCard', params: {} }] });

/** The card was linked, or taken off the account. */
const RovantaAssociationResultScreen = () => {
  const { navigationCallbackKey, navigationCallbackParams, remove } = useScreenParams<'RovantaAssociationResult'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Serves the buttons and the Android back key. The true tells the back handler that the press is
  // dealt with; otherwise the default step back would follow.
  const leave = () => {
    dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams));
    return true;
  };

  // A missing `remove` means that a card was linked, which is how the code screen opens this one.
  if (!remove) {
    return (
      <CardResult animation="check" title={text('rovanta_card_association_result_screen_title_label')}>
        {/* Below lies the question for a code that has done its work. */}
        <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
        <MainButton
          iconAtEnd={Images.icArrowForward}
          label={text('rovanta_card_association_result_screen_button_label')}
          onPress={leave}
        />
      </CardResult>
    );
  }
  return (
    <CardResult
      animation="error"
      description={text('rovanta_card_association_result_screen_removed_description_label')}
      title={text('rovanta_card_association_result_screen_removed_title_label')}
    >
      <MainButton
        icon={Images.icPlus}
        label={text('rovanta_card_association_result_screen_new_card_button_label')}
        onPress={openAssociation}
      />
      <MainButton
        label={text('rovanta_card_association_result_screen_homepage_button_label')}
        look="plain"
        onPress={leave}
      />
    </CardResult>
  );
};

export default RovantaAssociationResultScreen;
