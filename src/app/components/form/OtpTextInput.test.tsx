/*
 * Tests the code entry through its one text input: what it hands over for typed, pasted and tapped
 * input, and what its boxes show. A small stateful parent feeds each handed-over code back in, as
 * a form would. Fake timers drive the brief display of secret characters, and the keyboard's
 * closing is watched by a spy.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { OtpTextInput } from './OtpTextInput';

type Props = Partial<Parameters<typeof OtpTextInput>[0]>;

const handOver = jest.fn();

const Code = ({ otp: given = '', inputCount = 6, ...rest }: Props) => {
  const [otp, setOtp] = useState(given);
  const store = (code: string) => {
    handOver(code);
    setOtp(code);
  };
  return <OtpTextInput {...rest} inputCount={inputCount} otp={otp} setOtp={store} />;
};

const input = () => screen.getByTestId('otp-input');
const type = (text: string) => fireEvent.changeText(input(), text);

/** 600 wide: each of six boxes takes 100. */
const tapAt = async (locationX: number) => {
  // The entry ignores taps until it knows its width, so the layout event has to come before the
  // press.
  await fireEvent(input().parent!, 'layout', { nativeEvent: { layout: { width: 600, height: 50, x: 0, y: 0 } } });
  await fireEvent.press(input(), { nativeEvent: { locationX } });
};

let dismiss: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  handOver.mockReset();
  dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => undefined);
});

afterEach(() => {
  jest.useRealTimers();
  dismiss.mockRestore();
});

test('the boxes show capitals, the code stays as typed, and the last character closes the keyboard', async () => {
  await render(<Code otp="1a" />);
  expect(screen.getByText('A')).toBeOnTheScreen();
  await type('1ab');
  expect(handOver).toHaveBeenLastCalledWith('1ab');
  expect(dismiss).not.toHaveBeenCalled();
  await type('1abc23');
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a pasted code may hold blanks, and nothing is taken beyond the last box', async () => {
  await render(<Code />);
  await type(' 123 456\n');
  expect(handOver.mock.calls).toEqual([['123456']]);
  // Cut to six characters this equals the code already held, so nothing is handed over again.
  await type('1234567');
  expect(handOver).toHaveBeenCalledTimes(1);
  // The cursor stands behind the former code.
  await type('123456654 321');
  // Twelve characters without the blank, starting with the held six and longer by exactly six: the
  // last six become the code.
  expect(handOver).toHaveBeenLastCalledWith('654321');
});

// The box is the tapped share of the width times six, rounded down: 150 of 600 gives 1, which
// keeps one character. 450 gives 4, beyond the three typed, so nothing changes.
test.each([
  ['the second box of a full code', '123456', 150, ['1']],
  ['the first box', '123', 0, ['']],
  ['an empty box', '123', 450, []],
])('a tap on %s', async (_name, otp, locationX, codes) => {
  const handleFocus = jest.fn();
  await render(<Code handleFocus={handleFocus} otp={otp} />);
  await tapAt(locationX);
  expect(handOver.mock.calls.flat()).toEqual(codes);
  expect(handleFocus).toHaveBeenCalledTimes(codes.length);
});

test('a secret character is readable for a moment, and is not shown again when a later one is deleted', async () => {
  await render(<Code inputCount={4} otp="12" secureTextEntry />);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getAllByText('*')).toHaveLength(2);
  await type('123');
  expect(screen.getByText('3')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getAllByText('*')).toHaveLength(3);
  // "2" is the last character again, but its moment is over, so it stays masked.
  await type('12');
  expect(screen.getAllByText('*')).toHaveLength(2);
});
