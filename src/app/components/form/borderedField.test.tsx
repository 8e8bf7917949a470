/*
 * Tests the bordered form field: when its clear button appears, how the password eye switches the
 * mask, how an error is shown and announced, and how a field with a picker reacts to focus. Most
 * tests use a parent that holds the value, so clearing really empties the field; the error test
 * renders the field directly to control its props between renders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { Countries } from '@/constants/Countries';

import { FormInput, type FormInputProps } from './borderedField';

/**
 * The caller's value only starts the state. onChangeText and value stand after the spread, so
 * props from a test cannot replace them.
 */
const Field = ({ value: given = 'Ana', ...rest }: FormInputProps) => {
  const [value, setValue] = useState(given);
  return <FormInput hint="Nome" {...rest} onChangeText={setValue} value={value} />;
};

const country = Countries[0];

// The hint's floating is of no interest here.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Beyond needing a text, the button is held back by a flag or by an explicit editable, until
// showClearButton asks for it. Each row gives the props and whether the button is expected.
test.each<[string, FormInputProps, boolean]>([
  ['a filled field', {}, true],
  ['an empty field', { value: '' }, false],
  ['a field that says whether it is editable', { editable: true }, false],
  ['the same, asking for the button', { editable: true, showClearButton: true }, true],
  ['a field with a flag', { countryName: country }, false],
  [
    'a field with a flag that is editable and asks for the button',
    { countryName: country, editable: true, showClearButton: true },
    true,
  ],
  ['a password', { isPasswordField: true }, false],
])('the clear button of %s', async (_name, props, isShown) => {
  await render(<Field {...props} />);
  expect(screen.queryAllByTestId('clear-button')).toHaveLength(isShown ? 1 : 0);
});

test('the clear button empties the field', async () => {
  await render(<Field />);
  await fireEvent.press(screen.getByTestId('clear-button'));
  expect(screen.getByLabelText('Nome').props.value).toBe('');
  expect(screen.queryByTestId('clear-button')).toBeNull();
});

test('a password is masked until the eye is tapped, and again after the next tap', async () => {
  await render(<Field isPasswordField />);
  // A function, since the props have to be read anew after each tap.
  const isMasked = () => screen.getByLabelText('Nome').props.secureTextEntry;
  expect(isMasked()).toBe(true);
  await fireEvent.press(screen.getByTestId('password-eye'));
  expect(isMasked()).toBe(false);
  await fireEvent.press(screen.getByTestId('password-eye'));
  expect(isMasked()).toBe(true);
});

test('the error text shows only while the field is invalid, and the field keeps its focus meanwhile', async () => {
  const onRef = jest.fn();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const props = { hint: 'Nome', errorText: 'Em falta', refKey: 'name', onRef };
  await render(<FormInput {...props} />);
  expect(screen.queryByText('Em falta')).toBeNull();
  await screen.rerender(<FormInput {...props} isInvalid />);
  // Changes the value while the field stays invalid, so that a repeated announcement would show up
  // in the count below.
  await screen.rerender(<FormInput {...props} isInvalid value="A" />);
  expect(screen.getByText('Em falta')).toBeOnTheScreen();
  // One announcement on iOS for two invalid renders, and none through this call on other
  // platforms.
  expect(announce).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0);
  expect(screen.getByLabelText('Nome').props.accessibilityHint).toBe('Em falta');
  // The text input was attached once and never replaced.
  expect(onRef).toHaveBeenCalledTimes(1);
});

test('a field that opens a picker opens it instead of being edited', async () => {
  const openPicker = jest.fn();
  const onFocus = jest.fn();
  await render(<Field countryName={country} onCountryNamePress={openPicker} onFocus={onFocus} />);
  // Focus alone opens the picker, and the caller's own onFocus is not run.
  await fireEvent(screen.getByLabelText('Nome'), 'focus');
  expect(openPicker).toHaveBeenCalledTimes(1);
  expect(onFocus).not.toHaveBeenCalled();
});
