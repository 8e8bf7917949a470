import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

/** Every endpoint exists; its path is its own name, with the id behind it where one post is asked for. */
const endpoints = new Proxy(
  {},
  { get: (_, name: string) => ({ url: name.endsWith('_details') ? `/${name}/{id}` : `/${name}` }) },
);

/** Lets the content site be asked: `wire.on('GET', '/fetch_events', ...)`. */
export const configureContentSite = (rest: RemoteConfiguration = {}): void => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      ...rest,
      _general: { services: { word_press: { base_url: 'http://site.test', endpoints, timeout: 5000 } } },
    } as unknown as RemoteConfiguration),
  );
};
