import { AuthFlowResultType, AuthFlowType } from '@/constants/authFlowTypes';
import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import type { NavigationCallbackKey, NavigationCallbackParams } from '@/navigation/navigationCallback';
import { decodeOrKeep } from '@/services/texts';

type Query = LinkParts['query'];

/** What a link says about the flow that it resumes. */
export interface LinkCallbackParams extends NavigationCallbackParams {
  extraData?: { email?: string; quvaConfigType?: string; bookNow?: boolean; data?: object };
}

export interface UserLink {
  email: string;
  token: string;
  navigationCallbackKey?: NavigationCallbackKey;
  navigationCallbackParams: LinkCallbackParams;
}

/** Some links carry the record encoded twice; decoding it once too often would break a "%" inside it. */
const parseRecord = (text = ''): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return JSON.parse(decodeURIComponent(text));
  }
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const oneOf = <Word extends string>(words: Word[], value: unknown) => words.find((word) => word === value);

/**
 * Anyone can write a link, so nothing but the known fields of the right kind gets into the app. The unit that was to be
 * booked is none of them: its record would tell the visitor what it costs.
 */
const parseNavigationCallbackParams = (text?: string): LinkCallbackParams => {
  const record = parseRecord(text);
  if (!isRecord(record)) {
    throw new Error('The link does not say which flow it belongs to');
  }
  const { initialNavigationRouteKey, flowType, flowResultType, extraData } = record;
  return {
    initialNavigationRouteKey: textOf(initialNavigationRouteKey) ?? null,
    flowType: oneOf(Object.values(AuthFlowType), flowType),
    flowResultType: oneOf(Object.values(AuthFlowResultType), flowResultType),
    extraData: isRecord(extraData)
      ? {
          email: textOf(extraData.email),
          quvaConfigType: textOf(extraData.quvaConfigType),
          bookNow: typeof extraData.bookNow === 'boolean' ? extraData.bookNow : undefined,
          data: isRecord(extraData.data) ? extraData.data : undefined,
        }
      : undefined,
  };
};

const parseUserLink = (query: Query): UserLink => ({
  email: decodeOrKeep(query.email ?? ''),
  navigationCallbackKey: oneOf<NavigationCallbackKey>(['USER_AUTH', 'QUVA'], query.navigation_callback_key),
  navigationCallbackParams: parseNavigationCallbackParams(query.navigation_callback_params),
  token: query.token ?? '',
});

/** Turn the query of a mailed link into the record that its handler takes. */
export const deepLinkParsers = {
  parseChangeUserEmailRouteDeepLink: (query: Query) => ({
    oldEmail: query.old_email ?? '',
    newEmail: query.new_email ?? '',
    code: query.code ?? '',
    token: query.token ?? '',
  }),
  parseValidateUserRouteDeepLink: parseUserLink,
  parseForgotUserPasswordRouteDeepLink: (query: Query) => ({
    email: decodeOrKeep(query.email ?? ''),
    token: query.token ?? '',
  }),
  parseLoginByEmailRouteDeepLink: parseUserLink,
};
