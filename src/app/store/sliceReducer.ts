import type { UnknownAction } from '@reduxjs/toolkit';

type ActionCreators = Record<string, (...values: never[]) => { type: string }>;

type ActionOf<Creators extends ActionCreators> = ReturnType<Creators[keyof Creators]>;

/** The fields of the state that a payload can replace. */
type FieldFor<State, Action> = Action extends { payload: infer Payload }
  ? { [Field in keyof State]-?: [Payload] extends [State[Field]] ? Field : never }[keyof State]
  : never;

/**
 * What each action type of a slice does: the name of the field that its payload replaces, or a function of the state
 * and the action.
 */
type Changes<State, Action extends { type: string }> = {
  [Type in Action['type']]:
    | FieldFor<State, Extract<Action, { type: Type }>>
    | ((state: State, action: Extract<Action, { type: Type }>) => State);
};

/** Builds a slice's reducer from its table of changes. Any action outside the table gives back the same object. */
export const sliceReducer = <State extends object, Creators extends ActionCreators>(
  initialState: State,
  changes: Changes<State, ActionOf<Creators>>,
) => {
  const table = changes as Record<string, keyof State | ((state: State, action: UnknownAction) => State) | undefined>;

  return (state: State = initialState, action: UnknownAction): State => {
    const change = table[action.type];
    if (change === undefined) {
      return state;
    }
    return typeof change === 'function' ? change(state, action) : { ...state, [change]: action.payload };
  };
};
