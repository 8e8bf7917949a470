import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { UserActions } from '@/store/user/userSlice';
import { getAppId, getQUVAAPI, getQUVAAPIService, getUrl, getUserToken } from './serviceRegistry';

it.each([
  ['joins without a separator', 'http://a.test/v1', 'stores', undefined, 'http://a.test/v1stores'],
  ['fills each placeholder once', 'http://a.test', '/{id}/{id}/{name}', { id: 7, name: 'x' }, 'http://a.test/7/{id}/x'],
  [
    'takes an absent value for an empty text',
    'http://a.test',
    '/{id}/',
    { id: undefined, other: 'y' },
    'http://a.test//',
  ],
  ['takes every character as it stands', 'http://a.test', '/{id}', { id: "$&$1 $'é" }, "http://a.test/$&$1 $'é"],
  // A value that looks like a later placeholder is filled in turn, in the order of the parameters.
  ['goes by the order of the parameters', '', '{a}{b}', { a: '{b}', b: 'x' }, 'x{b}'],
])('getUrl %s', (_name, base, path, parameters, expected) => {
  expect(getUrl(base, path, parameters)).toBe(expected);
});

it('reads both documents anew at each call and nothing before they are there', () => {
  expect([getQUVAAPIService(), getQUVAAPI(), getUserToken(), getAppId()]).toEqual(Array(4).fill(undefined));

  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: {
        services: { quva: { endpoints: {}, timeout: 1 } },
        network: { access_id: '', access_key: '', access_name: 'demo-app' },
      },
    }),
  );
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ quva_api: 'http://quva.test', token: 'shared' }));
  expect([getQUVAAPIService()?.timeout, getQUVAAPI(), getUserToken(), getAppId()]).toEqual([
    1,
    'http://quva.test',
    'shared',
    'demo-app',
  ]);

  appStore.dispatch(UserActions.setUserToken('own'));
  expect(getUserToken()).toBe('own');
  appStore.dispatch(UserActions.setUserToken(''));
  expect(getUserToken()).toBe('shared');
});
