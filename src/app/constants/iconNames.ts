/*
 * Gives icons a spoken name, looked up by the image source itself.
 */
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';

/**
 * The keys are compared by identity, so a caller has to pass the very value from `Images`. An icon
 * that is not listed yields `undefined`; several icons may share a word.
 */
const names = new Map<unknown, string>([
  [Images.icArrowBack, ownWords.back],
  [Images.icBackBlack, ownWords.back],
  [Images.icMapBack, ownWords.back],
  [Images.icClose, ownWords.close],
  [Images.icErrorCircle, ownWords.clear],
  [Images.icFilter, ownWords.filter],
  [Images.icSearch, ownWords.search],
  [Images.icMapSearch, ownWords.search],
  [Images.icShare, ownWords.share],
  [Images.icTrash, ownWords.delete],
  [Images.icEdit, ownWords.edit],
  [Images.icEditOutline, ownWords.edit],
  [Images.icInfo, ownWords.information],
  [Images.icDirections, ownWords.seeOnMap],
]);

/** What a screen reader says for a button that shows nothing but this icon. */
export const getIconName = (icon: unknown): string | undefined => names.get(icon);
