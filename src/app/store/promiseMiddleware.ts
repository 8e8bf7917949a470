import type { Middleware } from '@reduxjs/toolkit';

/** The last word of the reports about a promise; no slice's own action type may end with one of them. */
export const PromisePhases = {
  PENDING: 'PENDING',
  FULFILLED: 'FULFILLED',
  REJECTED: 'REJECTED',
} as const;

type PromisePhase = (typeof PromisePhases)[keyof typeof PromisePhases];

/** An action whose payload is still on its way; `meta` tells several runs under one type apart. */
export interface LoadAction<Value = unknown> {
  type: string;
  payload: Promise<Value>;
  meta?: string;
}

export interface LoadReport {
  type: string;
  payload?: unknown;
  meta?: string;
}

const isLoadAction = (action: unknown): action is LoadAction =>
  typeof (action as Partial<LoadAction> | undefined)?.payload?.then === 'function';

/**
 * Keeps promises out of the state: reports their start and their end, and gives the dispatcher a promise of
 * `{ value }` that fails with the payload's own reason.
 */
export const promiseMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (!isLoadAction(action)) {
      return next(action);
    }
    const { type, payload, meta } = action;
    const report = (phase: PromisePhase, content: Pick<LoadReport, 'payload'> = {}): LoadReport =>
      dispatch({ type: `${type}_${phase}`, ...content, ...(meta === undefined ? {} : { meta }) });

    report(PromisePhases.PENDING);
    return payload.then(
      (value) => ({ value, action: report(PromisePhases.FULFILLED, { payload: value }) }),
      (reason: unknown) => {
        report(PromisePhases.REJECTED, { payload: reason });
        throw reason;
      },
    );
  };
