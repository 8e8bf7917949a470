import { fileStorage } from '@/platform/fileStorage';
import { imageCache } from '@/platform/imageCache';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';
import { type ImageAddresses, NavActions } from '@/store/nav/navSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

interface Picture {
  id: string;
  /** Where the file storage keeps it. */
  path?: string;
}

interface PictureMap {
  /** Nothing when this centre has no such pictures: then not even the cache is read. */
  getPictures: (state: RootState) => Picture[] | undefined;
  read: () => Promise<ImageAddresses | null>;
  write: (addresses: ImageAddresses) => Promise<void>;
  set: (addresses: ImageAddresses) => { type: string; payload: ImageAddresses };
}

/** A cache that cannot be written leaves the pictures of this start in place. */
const writeBehind = (write: Promise<void>) => void write.catch(() => undefined);

const preload = (addresses: ImageAddresses) =>
  imageCache.preload(Object.values(addresses).filter((address) => typeof address === 'string'));

/** Shows the addresses of the last start at once, then asks for fresh ones; a picture that fails keeps its old one. */
const getAndFetchPictures =
  ({ getPictures, read, write, set }: PictureMap) =>
  (): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const pictures = getPictures(getState());
    if (!pictures) return;

    const cached = await read();
    if (cached) {
      preload(cached);
      dispatch(set(cached));
    }

    const answers = await Promise.allSettled(pictures.map(({ path }) => fileStorage.getDownloadUrl(path!)));
    const fresh = { ...cached };
    answers.forEach((answer, index) => {
      if (answer.status === 'fulfilled') fresh[pictures[index].id] = answer.value;
    });
    if (!cached) preload(fresh);
    dispatch(set(fresh));
    writeBehind(write(fresh));
  };

const getMoreList = (state: RootState): TabContentConfig | undefined =>
  ConfigSelectors.mainTabs(state)
    .map(({ content }) => content)
    .find((content): content is TabContentConfig => !Array.isArray(content) && content?.type === 'more_list');

interface MoreListItem {
  id: string;
  firebase_storage_icon_url?: string;
}

export const _getAndFetchTabImages = getAndFetchPictures({
  getPictures: (state) =>
    ConfigSelectors.mainTabs(state).map(({ id, firebase_storage_icon_url: path }) => ({ id, path })),
  read: LocalStorage.getTabImages,
  write: LocalStorage.storeTabImages,
  set: NavActions.setTabImages,
});

export const _getAndFetchWalkthtoughPageImages = getAndFetchPictures({
  getPictures: (state) => ConfigSelectors.walkthroughConfig(state)?.pages.map(({ id, image: path }) => ({ id, path })),
  read: LocalStorage.getWalkthroughPageImages,
  write: LocalStorage.storeWalkthroughPageImages,
  set: NavActions.setWalkthroughPageImages,
});

export const _getAndFetchMoreListImages = getAndFetchPictures({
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

const getAndFetchLogo =
  ({ getPath, read, write, set }: Logo) =>
  (): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const cached = await read();
    if (cached) {
      imageCache.preload([cached]);
      dispatch(set(cached));
    }
    const address = await fileStorage.getDownloadUrl(getPath(getState())!);
    if (!cached) imageCache.preload([address]);
    dispatch(set(address));
    writeBehind(write(address));
  };

export const _getAndFetchMainHeaderLogoUrl = getAndFetchLogo({
  getPath: (state) => ConfigSelectors.generalConfig(state)?.main_header_storage_image_url,
  read: LocalStorage.getMainHeaderLogoUrl,
  write: LocalStorage.storeMainHeaderLogoUrl,
  set: NavActions.setMainHeaderLogoUrl,
});

export const _getAndFetchHorizontalHeaderLogoUrl = getAndFetchLogo({
  getPath: (state) => ConfigSelectors.generalConfig(state)?.horizontal_header_storage_image_url,
  read: LocalStorage.getHorizontalHeaderLogoUrl,
  write: LocalStorage.storeHorizontalHeaderLogoUrl,
  set: NavActions.setHorizontalHeaderLogoUrl,
});
