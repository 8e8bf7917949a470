import type { Store } from '@/store/records';

export const storeListItemKeyExtractor = ({ id }: Store): string => String(id);
