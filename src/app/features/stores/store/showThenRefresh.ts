import type { APIResponse } from '@/services/apiResponse';
import type { AppDispatch, StoreTask } from '@/store/appStore';

interface CachedList<Item> {
  read: () => Promise<Item[] | null>;
  write: (list: Item[]) => Promise<unknown>;
  /** Puts the list where the screens find it. */
  show: (list: Item[]) => { type: string };
  fetch: () => StoreTask<Promise<APIResponse<Item[]>>>;
}

/**
 * A task that shows the list of the device at once and asks the back end for a newer one, always when the device has
 * none and otherwise when `refresh` says so. It does not wait for the answer; a failed one changes nothing. Who wants a
 * newer list while one is on its way shares it.
 */
export const showThenRefresh = <Item>({ read, write, show, fetch }: CachedList<Item>) => {
  let update: Promise<void> | undefined;

  const startUpdate = async (dispatch: AppDispatch) => {
    const { isSuccessful, data } = await dispatch(fetch());
    if (!isSuccessful || !data) return;
    dispatch(show(data));
    await write(data);
  };

  return (refresh: boolean): StoreTask<Promise<void>> =>
    async (dispatch) => {
      const cached = await read();
      const hasList = Array.isArray(cached);
      // While an update runs, this list has been shown, and perhaps the newer one.
      if (hasList && !update) dispatch(show(cached));
      if (!hasList || refresh) {
        update ??= startUpdate(dispatch)
          // A device that cannot keep the list has it until the app ends.
          .catch(() => undefined)
          .finally(() => {
            update = undefined;
          });
      }
    };
};
