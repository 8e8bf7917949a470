/*
 * Checks the links for the mails from both ends: the exact text that the generators build, and
 * what the deep link parsers read back out of it. The generators are store tasks, so they run
 * through `dispatch` and need the app's scheme in the config first.
 */
import { deepLinkParsers } from '@/navigation/deepLinks/deepLinkParsers';
import { parseLink } from '@/navigation/deepLinks/linkParts';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { BuildValues } from '@/platform/buildValues';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';

import {
  generateChangeUserEmailDeeplinkURL,
  generateForgotUserPasswordDeeplinkURL,
  generateLoginByEmailDeeplinkURL,
  generateValidateUserDeeplinkURL,
} from './emailLinks';
import { encodeUrlEmail } from './urlEncoding';

const { dispatch } = appStore;
/**
 * Apostrophe, plus and percent sign are characters that a link easily garbles: a bare plus may be
 * read as a space, a bare percent sign as the start of an escape.
 */
const email = "o'neil+100%@example.com";
const flow: NavigationCallback & { email: string } = {
  email,
  navigationCallbackKey: 'USER_AUTH',
  navigationCallbackParams: { initialNavigationRouteKey: null, flowType: 'quva', extraData: { email: 'a&b=50%' } },
};

beforeAll(() => {
  dispatch(ConfigActions.setEnvConfig({ APP_CUSTOM_SCHEME: 'centro' } as BuildValues));
});

it('encodes each link as its reader expects', () => {
  expect(dispatch(generateChangeUserEmailDeeplinkURL({ oldEmail: email, newEmail: 'x@y.pt' }))).toBe(
    'centro://user/email/change?old_email=o%27neil%2B100%25%40example.com&new_email=x%40y.pt&code=',
  );
  // Encoded twice: the space becomes %20 and then %2520, the @ becomes %40 and then %2540.
  expect(dispatch(generateForgotUserPasswordDeeplinkURL({ email: 'x y@z.pt' }))).toBe(
    'centro://user/password/forgot?email=x%2520y%2540z.pt&response_params=',
  );
  expect(dispatch(generateValidateUserDeeplinkURL({ email: 'x@y.pt' }))).toBe(
    'centro://user/validate?email=x%40y.pt&response_params=',
  );
});

it.each([
  ['validation', generateValidateUserDeeplinkURL, deepLinkParsers.parseValidateUserRouteDeepLink],
  ['sign-in', generateLoginByEmailDeeplinkURL, deepLinkParsers.parseLoginByEmailRouteDeepLink],
])('brings the flow back out of a %s link', (_name, generate, parse) => {
  // The token is appended as a further pair, the way it arrives in a mailed link.
  const { query } = parseLink(`${dispatch(generate(flow))}&token=t`);
  expect(parse(query)).toMatchObject({
    token: 't',
    navigationCallbackKey: 'USER_AUTH',
    navigationCallbackParams: flow.navigationCallbackParams,
  });
});

it('keeps an e-mail readable in a web address, but not what would change the address', () => {
  expect(encodeUrlEmail("a+b'&c=#?/é@x-y_z.pt~")).toBe('a+b%27%26c%3D%23%3F%2F%C3%A9@x-y_z.pt~');
});
