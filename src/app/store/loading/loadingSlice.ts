import type { UnknownAction } from '@reduxjs/toolkit';

import { type LoadingKey, LoadingTypes } from '@/store/loading/loadingTypes';
import { type LoadAction, PromisePhases } from '@/store/promiseMiddleware';

/** `_` is the flag of the runs without a sub-key; every other field is a sub-key that is busy. */
type LoadingEntry = Record<string, boolean>;

type LoadingState = Record<string, LoadingEntry>;

type Root = { loading: LoadingState };

export const LoadingActions = {
  /** Runs a promise under a loading key; `meta` is the sub-key that tells runs under one key apart. */
  load: <Value>(type: LoadingKey, payload: Promise<Value>, meta?: string): LoadAction<Value> => ({
    type,
    payload,
    meta,
  }),
};

export const LoadingSelectors = {
  state: (state: Root) => state.loading,
  /** Without a sub-key, any run under the key counts. */
  isLoading: (state: Root, key: LoadingKey, meta?: string): boolean => {
    const entry = state.loading[key];
    if (!entry) {
      return false;
    }
    return meta === undefined ? Object.keys(entry).some((field) => entry[field]) : entry[meta] === true;
  },
};

const initialState: LoadingState = Object.fromEntries(Object.values(LoadingTypes).map((key) => [key, { _: false }]));

const phases: readonly string[] = Object.values(PromisePhases);

export default function loadingReducer(state: LoadingState = initialState, action: UnknownAction): LoadingState {
  const end = action.type.lastIndexOf('_');
  const phase = action.type.slice(end + 1);
  if (end < 0 || !phases.includes(phase)) {
    return state;
  }
  const key = action.type.slice(0, end);
  const isPending = phase === PromisePhases.PENDING;
  const entry = { ...state[key] };
  if (action.meta === undefined) {
    entry._ = isPending;
  } else if (isPending) {
    entry[String(action.meta)] = true;
  } else {
    delete entry[String(action.meta)];
  }
  return { ...state, [key]: entry };
}
