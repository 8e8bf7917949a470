import { IS_ANDROID } from '@/constants/platform';
import { links } from '@/platform/links';
import { openLink } from '@/services/links';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

const canOpen = (address: string): Promise<boolean> => links.canOpen(address).catch(() => false);

/** Opens the retail card's own app; where it is not installed, its page in the store. */
export const openRovantaApp = (): StoreTask<Promise<void>> => async (_, getState) => {
  const {
    rovanta_schema: scheme = '',
    rovanta_android_play_store_link: playStore = '',
    rovanta_ios_app_store_link: appStore = '',
  } = ConfigSelectors.generalConfig(getState()) ?? {};
  await openLink(scheme && (await canOpen(scheme)) ? scheme : IS_ANDROID ? playStore : appStore);
};
