import { useSyncExternalStore } from 'react';

import { calm } from '@/platform/calm';

/** Whether what moves by itself, and says nothing by it, has to stand still for this visitor. */
export const useStandsStill = (): boolean => useSyncExternalStore(calm.subscribe, calm.isWanted, calm.isWanted);
