import { secretsStore } from '@/platform/secretsStore';
import { appStore, type StoreTask } from '@/store/appStore';
import { ConfigActions, ConfigSelectors } from '@/store/config/configSlice';
import type { SecretsDocument } from '@/store/config/remoteConfiguration';

/** Milliseconds between two requests, so that a service in trouble is not asked by every call of the app. */
const shortestPause = 3000;

let request: Promise<void> | undefined;
/** Not by the clock, which can be set back. */
let earliestNext = 0;

export const setAwsSecretKeysConfig =
  (secrets: SecretsDocument): StoreTask =>
  (dispatch) => {
    dispatch(ConfigActions.setAwsSecretKeysConfig(secrets));
  };

/** Fetches the addresses and keys of the back ends. Never fails: without them the calls that need them do. */
export const getAwsSecretKeys =
  (accessId: string, keySource: string, secretName: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    try {
      const text = await secretsStore.getSecret(secretName, {
        region: 'eu-west-1',
        accessId,
        accessKey: keySource.slice(3),
      });
      if (text) dispatch(setAwsSecretKeysConfig(JSON.parse(text) as SecretsDocument));
    } catch {
      // The next call that needs them asks again.
    }
  };

const askOnce = async () => {
  const pause = earliestNext - performance.now();
  if (pause > 0) await new Promise((resolve) => setTimeout(resolve, pause));
  const network = ConfigSelectors.generalConfig(appStore.getState())?.network;
  if (!network) return;
  await appStore.dispatch(getAwsSecretKeys(network.access_id, network.access_key, network.access_name));
  earliestNext = performance.now() + shortestPause;
};

const areThere = () => Boolean(ConfigSelectors.awsSecretKeys(appStore.getState()));

/**
 * Waits for the addresses and keys of the back ends; tells whether they are there. Start-up asks for them first; when
 * that fails, whatever needs them asks again, and all who wait share one request.
 */
export const requireSecrets = async (): Promise<boolean> => {
  if (areThere()) return true;
  request ??= askOnce().finally(() => {
    request = undefined;
  });
  await request;
  return areThere();
};
