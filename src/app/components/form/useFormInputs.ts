import { useState } from 'react';
import type { TextInput } from 'react-native';

export type FormInputTable = Record<string, TextInput | null | undefined>;

const createFormInputs = () => {
  const inputs: FormInputTable = {};
  return {
    /** The form's text inputs by key. */
    inputs,
    /** Goes to a field as `onRef`, beside its `refKey`. */
    subscribeInput: (key: string, input: TextInput | null) => {
      inputs[key] = input;
    },
    /** Gives the `onSubmitEditing` of the field before, so that the keyboard's next key moves on. */
    focusInput: (key: string) => () => inputs[key]?.focus(),
  };
};

/** Lets a form move the focus from one field to the next. Its three parts stay the same while the form is open. */
export const useFormInputs = () => useState(createFormInputs)[0];
