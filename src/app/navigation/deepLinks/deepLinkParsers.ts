import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import type { NavigationCallbackParams } from '@/navigation/navigationCallback';
import { decodeOrKeep } from '@/services/texts';

type Query = LinkParts['query'];

/** What a link says about the flow that it resumes. */
export interface LinkCallbackParams extends NavigationCallbackParams {
  extraData?: { email?: string; quvaConfigType?: string; data?: object; [field: string]: unknown };
}

export interface UserLink {
  email: string;
  token: string;
  navigationCallbackKey: string;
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

/** Anyone can write a link, so nothing but the known fields of the right kind gets into the app. */
const parseNavigationCallbackParams = (text?: string): LinkCallbackParams => {
  const record = parseRecord(text);
  if (!isRecord(record)) {
    throw new Error('The link does not say which flow it belongs to');
  }
  const { initialNavigationRouteKey, flowType, flowResultType, extraData } = record;
  return {
    initialNavigationRouteKey: textOf(initialNavigationRouteKey) ?? null,
    flowType: textOf(flowType),
    flowResultType: textOf(flowResultType),
    extraData: isRecord(extraData)
      ? {
          ...extraData,
          email: textOf(extraData.email),
          quvaConfigType: textOf(extraData.quvaConfigType),
          data: isRecord(extraData.data) ? extraData.data : undefined,
        }
      : undefined,
  };
};

const parseUserLink = (query: Query): UserLink => ({
  email: decodeOrKeep(query.email ?? ''),
  navigationCallbackKey: query.navigation_callback_key ?? '',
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
