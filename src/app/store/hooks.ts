import { shallowEqual, useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from '@/store/appStore';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** Draws again when the selected value is another object. */
export const useAppSelector = useSelector.withTypes<RootState>();

/** Draws again when a field or an element differs: for selectors that build a new record or list at every call. */
export const useShallowEqualAppSelector = <Selected>(selector: (state: RootState) => Selected): Selected =>
  useSelector(selector, { equalityFn: shallowEqual, devModeChecks: { stabilityCheck: 'never' } });
