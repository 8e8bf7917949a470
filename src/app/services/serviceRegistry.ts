import { reportMissing } from '@/platform/reportFailure';
import { appStore } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { SecretsDocument, ServiceConfig } from '@/store/config/remoteConfiguration';
import { UserSelectors } from '@/store/user/userSlice';
import { fillPlaceholders, type PlaceholderValues } from './texts';

/** Read anew at each call, so that a document that arrives later counts from the next request on. */
const service = (key: string) => (): ServiceConfig | undefined =>
  ConfigSelectors.generalConfig(appStore.getState())?.services?.[key];

const secret = (field: keyof SecretsDocument) => (): string | undefined => {
  const secrets = ConfigSelectors.awsSecretKeys(appStore.getState());
  if (secrets && !secrets[field]) reportMissing(`"${field}" among the secrets`);
  return secrets?.[field];
};

export const getQUVAAPIService = service('quva');
export const getAutomatedLocksAPIService = service('automated_locks');
export const getZELAPIService = service('zel');
export const getLoyalAPIService = service('loyal');
export const getSMSProAPIService = service('sms_pro');
export const getLUMOAPIService = service('lumo');
export const getVORTAPIService = service('vort');
export const getFootfallChartAPIService = service('footfall_chart');
export const getGiftCardAPIService = service('gift_card');
export const getOneSignalAPIService = service('one_signal');
export const getVantorHubPlazanetAPIService = service('vantor_hub_plazanet');
export const getVantorHubPlazanetAuthAPIService = service('vantor_hub_plazanet_auth');
export const getVantorHubAPIService = service('vantor_hub');
export const getVantorHubAuthAPIService = service('vantor_hub_auth');
export const getKuporaAPIService = service('kupora');
export const getWordPressAPIService = service('word_press');
export const getProductsAPIService = service('products');
export const getPiwikAPIService = service('piwik');
export const getMappedinAPIService = service('mappedin');

export const getQUVAAPI = secret('quva_api');
export const getQUVAAPIKey = secret('quva_api_key');
export const getAutomatedLocksAPI = secret('locks_api');
export const getAutomatedLocksAPIKey = secret('locks_api_key');
export const getZELAPI = secret('zel_api');
export const getZELAPIKey = secret('zel_api_key');
export const getLoyalAPI = secret('loyal_api');
export const getLoyalAPIKey = secret('loyal_api_key');
export const getSMSProAPI = secret('sms_api');
export const getSMSProAPIKey = secret('sms_api_key');
export const getLUMOAPI = secret('lumo_api');
export const getLUMOAPIKey = secret('lumo_api_key');
export const getVORTAPI = secret('vort_api');
export const getVORTAPIKey = secret('vort_api_key');
export const getFootfallChartAPI = secret('capacity_api');
export const getFootfallChartAPIKey = secret('capacity_api_key');
export const getGiftCardAPI = secret('giftcardstore_api');
export const getGiftCardAPIKey = secret('giftcardstore_api_key');
export const getOneSignalAPI = secret('onesignal_api');
export const getOneSignalAPIKey = secret('onesignal_api_key');
export const getVantorHubPlazanetAPI = secret('vantorhub_api');
export const getVantorHubPlazanetAPIKey = secret('vantorhub_api_key');
export const getVantorHubPlazanetAuthAPI = secret('promotional_api');
export const getVantorHubPlazanetAuthAPIKey = secret('promotional_api_key');
export const getVantorHubAuthAPI = secret('vantorhubauth_api');
export const getGiftCardAPIKeyDirectOrder = secret('giftcardstore_api_key_direct_order');
export const getVantorHubPlazanetAuthClientId = secret('promotional_client_id');
export const getVantorHubPlazanetAuthClientSecret = secret('promotional_client_secret');
export const getVantorHubAuthClientId = secret('vantorhubauth_client_id');
export const getVantorHubAuthClientSecret = secret('vantorhubauth_client_secret');

const getSharedToken = secret('token');

/** The signed-in visitor's token; without one, the token that all visitors share. */
export const getUserToken = (): string | undefined =>
  UserSelectors.auth(appStore.getState())?.token || getSharedToken();

export const getAppId = (): string | undefined =>
  ConfigSelectors.generalConfig(appStore.getState())?.network?.access_name;

/**
 * Base and path joined as they stand; each parameter fills the first placeholder of its name, unencoded. What a visitor
 * typed has to be encoded by the caller.
 */
export const getUrl = (base: string, path: string, parameters: PlaceholderValues = {}): string =>
  fillPlaceholders(`${base}${path}`, parameters);
