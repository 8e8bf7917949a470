/*
 * Runs the dialog against the real store: it sets the configuration, opens the dialog, presses its
 * button and looks at the labels and the navigation. Both outcomes are covered, the way to the
 * sign-in and a dialog that only closes.
 */
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { FeaturesConfig } from '@/store/config/remoteConfiguration';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

import { showRegisterForExclusiveContentDialog } from './showRegisterForExclusiveContentDialog';

const { dispatch, getState } = appStore;
const key = 'register_for_exclusive_content_dialog';
/**
 * Each text is made from its own key, so a label shows which form was chosen:
 * "_vantor_hub_disabled button" for the one, " button" with a leading space for the other.
 */
const translations = Object.fromEntries(
  ['', '_vantor_hub_disabled'].flatMap((form) =>
    ['title_label', 'description_label', 'button'].map((name) => [`${key}${form}_${name}`, `${form} ${name}`]),
  ),
);

const pressButton = (features: FeaturesConfig, routeKey?: string) => {
  // The spy sits on a shared object, so calls from an earlier case are cleared before the button
  // is pressed.
  const navigate = jest.spyOn(navigationService, 'navigate').mockReset();
  dispatch(ConfigActions.setFirebaseConfig({ translations, features }));
  dispatch(showRegisterForExclusiveContentDialog(routeKey));
  const dialog = DialogSelectors.dialogProps(getState()) as Record<string, any>;
  dialog.onActionButtonPress();
  expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
  return { labels: [dialog.title, dialog.description, dialog.actionButtonLabel], navigate };
};

// A missing route key has to arrive as null in the callback's parameters, not as undefined.
it.each([
  [undefined, null],
  ['EventsList-1', 'EventsList-1'],
])('leads a guest to the sign-in and back (%s)', (routeKey, backTo) => {
  const { labels, navigate } = pressButton({ promotional_platform: true, promotional_platform_user: true }, routeKey);
  expect(labels).toEqual([' title_label', ' description_label', ' button']);
  expect(navigate.mock.calls[0].slice(0, 2)).toEqual([
    'UserAuthLogin',
    expect.objectContaining({
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: { initialNavigationRouteKey: backTo, flowType: 'standard' },
    }),
  ]);
});

// Both switches must be true for a sign-in, so each of these sets lacks at least one.
it.each([{}, { promotional_platform: true }, { promotional_platform_user: true }])(
  'only tells a guest where nobody can sign in (%j)',
  (features) => {
    const { labels, navigate } = pressButton(features);
    expect(labels[0]).toBe('_vantor_hub_disabled title_label');
    expect(navigate).not.toHaveBeenCalled();
  },
);
