/*
 * Builds the links into the app that go out by mail, for confirming an account, resetting a
 * password, signing in and changing the e-mail. Each generator turns its values into query pairs
 * and returns a store task, because the scheme in front of the path is read from the config at
 * dispatch. How often a value is encoded differs by link and has to match its parser.
 */
import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

import { encodeQuery } from './urlEncoding';

interface FlowLink extends NavigationCallback {
  email: string;
}

type Pairs = Record<string, string | undefined>;

/** The service mails these links with a token added; opened, they bring the visitor back into the app. */
const linkBuilder =
  <Values>(path: string, toPairs: (values: Values) => Pairs) =>
  (values: Values): StoreTask<string> =>
  (_dispatch, getState) =>
    `${ConfigSelectors.envConfig(getState())?.APP_CUSTOM_SCHEME}://${path}?${encodeQuery(toPairs(values))}`;

/**
 * Without parameters `JSON.stringify` gives undefined, not a text, and the pair is then missing
 * from the link.
 */
const flowPairs = ({ email, navigationCallbackKey, navigationCallbackParams }: FlowLink): Pairs => ({
  email,
  navigation_callback_key: navigationCallbackKey,
  navigation_callback_params: JSON.stringify(navigationCallbackParams),
});

/** Some links lose one encoding on their way through the mail. */
const encodedTwice = (pairs: Pairs): Pairs =>
  Object.fromEntries(
    Object.entries(pairs).map(([key, value]) => [key, value === undefined ? value : encodeURIComponent(value)]),
  );

export const generateValidateUserDeeplinkURL = linkBuilder('user/validate', (link: FlowLink) => ({
  ...flowPairs(link),
  response_params: '',
}));

export const generateForgotUserPasswordDeeplinkURL = linkBuilder(
  'user/password/forgot',
  ({ email }: { email: string }) => ({ ...encodedTwice({ email }), response_params: '' }),
);

/**
 * The whole flow is encoded twice here, but only once in the link for confirming an account.
 */
export const generateLoginByEmailDeeplinkURL = linkBuilder('user/login/email', (link: FlowLink) => ({
  ...encodedTwice(flowPairs(link)),
  response_params: '',
}));

export const generateChangeUserEmailDeeplinkURL = linkBuilder(
  'user/email/change',
  ({ oldEmail, newEmail }: { oldEmail: string; newEmail: string }) => ({
    old_email: oldEmail,
    new_email: newEmail,
    code: '',
  }),
);
