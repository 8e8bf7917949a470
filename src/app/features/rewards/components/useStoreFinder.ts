import { useStores } from '@/features/stores/components/useStores';
import { isSameId } from '@/services/texts';
import type { Store } from '@/store/data/storeRecords';

/** Finds the store of a promotion by the id that it has in the directory. */
export const useStoreFinder = (): ((id?: string | number) => Store | undefined) => {
  const { stores } = useStores();
  return (id) => stores.find((store) => isSameId(store.id, id));
};
