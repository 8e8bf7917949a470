/*
 * Gives a list of stores its keys: the id as a string, so 1 becomes "1".
 */
import type { Store } from '@/store/data/storeRecords';

export const storeListItemKeyExtractor = ({ id }: Store): string => String(id);
