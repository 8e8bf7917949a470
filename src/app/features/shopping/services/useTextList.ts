import { readRecords } from '@/services/outsideData';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** A text of the centre that is a list of records; a missing one is empty. */
export const useTextList = <Entry extends object>(key: string): Entry[] =>
  readRecords(useAppSelector((state) => ConfigSelectors.translationsConfig(state)?.[key]) as Entry[] | undefined);
