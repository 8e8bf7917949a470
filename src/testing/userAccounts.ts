/*
 * Prepares the shared `appStore` for tests that talk to the account services. One function
 * dispatches the remote configuration and the API keys, another dispatches a login. Both write to
 * the same store, so a later call acts on what an earlier one left there.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import type { User } from '@/store/user/userRecords';
import { UserActions } from '@/store/user/userSlice';

/**
 * Only names whose path takes parameters are listed; any other name falls back to itself, so
 * `login` gives `/login`.
 */
const paths: Record<string, string> = {
  validate_user_has_pin: '/validate_user_has_pin/{countryCode}/{phoneNumber}',
  get_reward: '/get_reward/{rewardId}',
  fetch_promotion_details: '/fetch_promotion_details/{id}',
};

/** Every endpoint exists; its path is its own name. */
const endpoints = new Proxy({}, { get: (_, name: string) => ({ url: paths[name] ?? `/${name}` }) });

/** Lets the user accounts be asked: `wire.on('POST', '/login', ...)`, the token at `/request_token`. */
export const configureUserAccounts = (rest: RemoteConfiguration = {}): void => {
  // Order matters: `services` comes after `...rest._general`, which would otherwise replace the
  // merged services. A service given in `rest` replaces its default whole, `endpoints` and
  // `timeout` included.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      ...rest,
      _general: {
        network: { access_id: '', access_key: '', access_name: 'app' },
        ...rest._general,
        services: {
          vantor_hub_plazanet: { endpoints, timeout: 5000 },
          vantor_hub_plazanet_auth: { endpoints, timeout: 5000 },
          ...rest._general?.services,
        },
      },
    }),
  );
  // The hosts differ, but `wire` matches on method and path alone.
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      vantorhub_api: 'http://accounts.test',
      vantorhub_api_key: 'accounts-key',
      promotional_api: 'http://tokens.test',
      promotional_api_key: 'tokens-key',
      promotional_client_id: 'the-app',
      promotional_client_secret: 'a+b&c',
    }),
  );
};

export const maria: User = {
  id: '7',
  email: 'maria@example.com',
  name: 'Maria',
  surname: 'Reis',
  countryCode: '+351',
  phoneNumber: '912345678',
  gender: 'Female',
  dateOfBirth: '1990-05-01',
  fullName: 'Maria Reis',
};

/**
 * The id is taken from `user`, so both arguments of the action agree.
 */
export const signIn = (user: User = maria, token = 'session-1') =>
  appStore.dispatch(UserActions.login({ id: user.id, token }, user));
