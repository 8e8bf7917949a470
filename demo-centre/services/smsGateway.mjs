/*
 * Turns a request for a text message into a message of the played centre, once its API key and its
 * session have been checked, and splits the app link off from the text.
 */
import { playedCentre } from '../playedCentre.mjs';
import { expectedKey, sharedToken } from '../secrets.mjs';
import { defineService } from './service.mjs';

/** Sends an SMS to one number. Its links open the app, as they do on a phone. */

const key = 'sms_pro';

export const smsGateway = defineService({
  key,
  entry: { sender: 'Ribeira' },
  refuse: (centre, { headers }) => {
    if (headers['x-api-key'] !== expectedKey(key)) return { status: 403, body: { error: 'Unknown key' } };
    const isKnown = headers.tokenuser === sharedToken || centre.vantor_hub_plazanet.sessions.has(headers.tokenuser);
    return isKnown ? undefined : { status: 401, body: { error: 'The session is over' } };
  },
  calls: {
    send_sms: {
      method: 'POST',
      path: '/messages',
      answer: (centre, { body, origin }) => {
        const { message, msisdn, sender } = body ?? {};
        if (!message || !sender) return { body: { code: 1 } };
        // The number must be a plus and 9 to 15 digits, without spaces.
        if (!/^\+\d{9,15}$/.test(msisdn ?? '')) return { body: { code: 999 } };
        // Just the first word that starts with the app's scheme becomes the link; a second one
        // stays in the text.
        const link = message.split(/\s+/).find((word) => word.startsWith(`${playedCentre.scheme}://`));
        centre.sendMessage({ kind: 'sms', to: msisdn, text: message.replace(link ?? '', '').trim(), link }, origin);
        return { body: { code: 0 } };
      },
    },
  },
});
