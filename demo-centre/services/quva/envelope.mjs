import { expectedKey, sharedToken } from '../../secrets.mjs';

/** The name of this back end in the configuration; the centre keeps its state under it. */
export const key = 'quva';

/** Every call that went well answers with code 0 and its data. */
export const accept = (data = null) => ({ body: { error_code: 0, data, error_message: null } });

/** A call that was understood but not carried out; the app reads the text of a refused booking only. */
export const refuse = (text, code = 1) => ({
  body: { error_code: code, data: null, error_message: { non_field_errors: [text] } },
});

/** Who may ask: the app with its key, for a visitor whose session counts or with the token that all visitors share. */
export const checkKeys = (centre, { headers }, { endpoint }) => {
  if (endpoint === 'fetch_available_dates') return undefined;
  if (headers['x-api-key'] !== expectedKey(key)) return { status: 403, body: { error: 'Unknown key' } };
  const token = headers.tokenuser;
  return token === sharedToken || centre.vantor_hub_plazanet.sessions.has(token)
    ? undefined
    : { status: 401, body: { error: 'The session is over' } };
};

/** The account that a request is signed in with, if any. */
export const readAccount = (centre, { headers }) => centre.vantor_hub_plazanet.sessions.get(headers.tokenuser);
