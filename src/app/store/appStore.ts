import { configureStore, type Store, type UnknownAction } from '@reduxjs/toolkit';

import { type LoadAction, type LoadReport, promiseMiddleware } from '@/store/promiseMiddleware';
import { rootReducer } from '@/store/rootReducer';

export type RootState = ReturnType<typeof rootReducer>;

/** A piece of work that reads and changes the store; whoever dispatches it gets its result at once. */
export type StoreTask<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export interface AppDispatch {
  <Result>(task: StoreTask<Result>): Result;
  <Value>(action: LoadAction<Value>): Promise<{ value: Value; action: LoadReport }>;
  <Action extends UnknownAction>(action: Action): Action;
}

type AppStore = Omit<Store<RootState, UnknownAction>, 'dispatch'> & { dispatch: AppDispatch };

/**
 * All shared state, for the life of the process. This file knows the reducers alone; who needs the store below the
 * components is handed it at start-up.
 */
export const appStore = configureStore({
  reducer: rootReducer,
  // Dialogs keep callbacks in the state, and the state holds credentials that belong in no log.
  devTools: false,
  middleware: (defaultMiddleware) =>
    defaultMiddleware({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }).concat(
      promiseMiddleware,
    ),
}) as unknown as AppStore;
