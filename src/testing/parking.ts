/*
 * Sets up the car park's back end for tests, signs in a visitor it knows, and offers the two kinds
 * of answers. The paths are derived from the endpoint names, and their placeholders tell which ids
 * a call needs.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { QUVAActions } from '@/store/quva/quvaSlice';

import { maria, signIn } from './userAccounts';

const ofVisitor = ['visitor_license_plates', 'visitor_billing_profiles', 'fetch_payment_method', 'fetch_rovanta_cards'];
const ofSession = ['retry_payment', 'apply_discount_code', 'change_parking_session_billing_profile'];

/**
 * `retry_payment` becomes `/retry_payment/{uuid}` and `visitor_license_plates` becomes
 * `/visitor_license_plates/{visitor_uuid}`. A name in neither list that starts with `create_`,
 * `check_` or `fetch_` also takes the visitor alone; any other, such as `delete_x`, gives
 * `/delete_x/{visitor_uuid}/{uuid}`.
 */
const pathOf = (name: string) => {
  if (name === 'fetch_parking_sessions') return `/${name}`;
  if (ofSession.includes(name)) return `/${name}/{uuid}`;
  const isAboutRecord = !ofVisitor.includes(name) && !/^(create|check|fetch)_/.test(name);
  return `/${name}/{visitor_uuid}${isAboutRecord ? '/{uuid}' : ''}`;
};

/** Lets the car park be asked: `wire.on('GET', '/visitor_license_plates/v1', ...)`. */
export const configureParking = (rest: RemoteConfiguration = {}): void => {
  // `rest` may replace `smart_parking`, but its `_general` would be overridden.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      smart_parking: { service_uuid: 'park' },
      ...rest,
      _general: {
        network: { access_id: '', access_key: '', access_name: 'app' },
        services: {
          quva: {
            timeout: 5000,
            authorization_header: 'Basic abc',
            endpoints: new Proxy({}, { get: (_, name: string) => ({ url: pathOf(name) }) }),
          },
        },
      },
    }),
  );
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ quva_api: 'http://quva.test', quva_api_key: 'quva-key' }));
};

/** Maria, whom the car park knows as "v1". */
export const signInToParking = (): void => {
  // Two identities are needed: the app's own account and the car park's visitor, joined here by
  // the same email.
  signIn();
  appStore.dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
};

/** An answer of the car park. */
export const accepted = (data: unknown = {}) => ({ body: { error_code: 0, data } });
/**
 * The refusal lies in the `error_code` of the body; no HTTP status is given.
 */
export const refused = { body: { error_code: 1, data: null } };
