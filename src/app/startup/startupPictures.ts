/*
 * Builds pairs of tasks that resolve storage paths from the configuration into download addresses,
 * put them in the navigation state and keep them on the device for the next start. The image maps
 * and the single logos follow the same path: read the cached address, show it, ask for a fresh
 * one, then replace both copies. The configuration has to be in the state before any of these
 * tasks runs, because the paths are read from it at that moment.
 */
import { fileStorage } from '@/platform/fileStorage';
import { imageCache } from '@/platform/imageCache';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';
import { type ImageAddresses, NavActions } from '@/store/nav/navSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

interface Picture {
  /**
   * Doubles as the key under which the address is kept in the map.
   */
  id: string;
  /** Where the file storage keeps it. */
  path?: string;
}

interface PictureMap {
  /** Nothing when this centre has no such pictures: then not even the cache is read. */
  getPictures: (state: RootState) => Picture[] | undefined;
  /**
   * Null means that no earlier start has left addresses, which decides whether the fresh ones are
   * preloaded.
   */
  read: () => Promise<ImageAddresses | null>;
  write: (addresses: ImageAddresses) => Promise<void>;
  set: (addresses: ImageAddresses) => { type: string; payload: ImageAddresses };
}

/**
 * Entries of the map that are not strings are left out.
 */
const preload = (addresses: ImageAddresses) =>
  imageCache.preload(Object.values(addresses).filter((address) => typeof address === 'string'));

/**
 * The two tasks of a picture map. The first asks for fresh addresses; a picture that fails keeps that of `known`. The
 * second shows the addresses of the last start at once and then runs the first.
 */
const pictureTasks = ({ getPictures, read, write, set }: PictureMap) => {
  const fetchPictures =
    (known: ImageAddresses, preloads: boolean): StoreTask<Promise<void>> =>
    async (dispatch, getState) => {
      const pictures = getPictures(getState()) ?? [];
      // One rejection does not discard the other answers, and these keep the order of the
      // pictures, so an index fits both lists.
      const answers = await Promise.allSettled(pictures.map(({ path }) => fileStorage.getDownloadUrl(path!)));
      // Starts from a copy, so the map that may already be in the state stays untouched. With
      // known { a: 'old1', b: 'old2' }, a fresh 'new1' for a and a failure for b, the result is {
      // a: 'new1', b: 'old2' }. Ids that are no longer configured are carried over too.
      const addresses = { ...known };
      answers.forEach((answer, index) => {
        if (answer.status === 'fulfilled') addresses[pictures[index].id] = answer.value;
      });
      if (preloads) preload(addresses);
      dispatch(set(addresses));
      // Not awaited: the task ends without waiting for the device's storage.
      void attempt(write(addresses));
    };

  const getAndFetchPictures = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
    // An empty list passes this check; only undefined ends the task here.
    if (!getPictures(getState())) return;
    const cached = await read();
    if (cached) {
      preload(cached);
      dispatch(set(cached));
    }
    // Preloading happens once a start: either the cached addresses above or, when there were none,
    // the fresh ones. An empty cached map still counts as cached.
    await dispatch(fetchPictures(cached ?? {}, !cached));
  };

  return [fetchPictures, getAndFetchPictures] as const;
};

/**
 * Takes the first tab whose content is a single object of this type; tabs with an array as content
 * are passed over.
 */
const getMoreList = (state: RootState): TabContentConfig | undefined =>
  ConfigSelectors.mainTabs(state)
    .map(({ content }) => content)
    .find((content): content is TabContentConfig => !Array.isArray(content) && content?.type === 'more_list');

interface MoreListItem {
  id: string;
  firebase_storage_icon_url?: string;
}

export const [_fetchTabImages, _getAndFetchTabImages] = pictureTasks({
  getPictures: (state) =>
    ConfigSelectors.mainTabs(state).map(({ id, firebase_storage_icon_url: path }) => ({ id, path })),
  read: LocalStorage.getTabImages,
  write: LocalStorage.storeTabImages,
  set: NavActions.setTabImages,
});

export const [_fetchWalkthtoughPageImages, _getAndFetchWalkthtoughPageImages] = pictureTasks({
  // Without a walkthrough section the chain gives undefined, so the second task stops before it
  // reads the cache.
  getPictures: (state) => ConfigSelectors.walkthroughConfig(state)?.pages.map(({ id, image: path }) => ({ id, path })),
  read: LocalStorage.getWalkthroughPageImages,
  write: LocalStorage.storeWalkthroughPageImages,
  set: NavActions.setWalkthroughPageImages,
});

export const [_fetchMoreListImages, _getAndFetchMoreListImages] = pictureTasks({
  getPictures: (state) => {
    const items: MoreListItem[] | undefined = getMoreList(state)?.items;
    return items?.map(({ id, firebase_storage_icon_url: path }) => ({ id, path }));
  },
  read: LocalStorage.getMoreListImages,
  write: LocalStorage.storeMoreListImages,
  set: NavActions.setMoreListImages,
});

interface Logo {
  getPath: (state: RootState) => string | undefined;
  read: () => Promise<string | null>;
  write: (address: string) => Promise<void>;
  set: (address: string) => { type: string; payload: string };
}

/** The same for a single picture. */
const logoTasks = ({ getPath, read, write, set }: Logo) => {
  // A failed request rejects the task before anything is set or written, so a cached logo stays in
  // the state and on the device.
  const fetchLogo =
    (preloads: boolean): StoreTask<Promise<void>> =>
    async (dispatch, getState) => {
      const address = await fileStorage.getDownloadUrl(getPath(getState())!);
      if (preloads) imageCache.preload([address]);
      dispatch(set(address));
      void attempt(write(address));
    };

  const getAndFetchLogo = (): StoreTask<Promise<void>> => async (dispatch) => {
    const cached = await read();
    // An empty string counts as no cached logo, and the fresh address is then preloaded.
    if (cached) {
      imageCache.preload([cached]);
      dispatch(set(cached));
    }
    await dispatch(fetchLogo(!cached));
  };

  return [fetchLogo, getAndFetchLogo] as const;
};

export const [_fetchMainHeaderLogoUrl, _getAndFetchMainHeaderLogoUrl] = logoTasks({
  getPath: (state) => ConfigSelectors.generalConfig(state)?.main_header_storage_image_url,
  read: LocalStorage.getMainHeaderLogoUrl,
  write: LocalStorage.storeMainHeaderLogoUrl,
  set: NavActions.setMainHeaderLogoUrl,
});

export const [_fetchHorizontalHeaderLogoUrl, _getAndFetchHorizontalHeaderLogoUrl] = logoTasks({
  getPath: (state) => ConfigSelectors.generalConfig(state)?.horizontal_header_storage_image_url,
  read: LocalStorage.getHorizontalHeaderLogoUrl,
  write: LocalStorage.storeHorizontalHeaderLogoUrl,
  set: NavActions.setHorizontalHeaderLogoUrl,
});
