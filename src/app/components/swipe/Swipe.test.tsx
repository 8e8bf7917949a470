/*
 * Drags the knob of a `Swipe` by responder events, or taps it as a screen reader does, and counts
 * the calls of `handleSwipe`. Each drag starts at page position 30, so only the distances matter.
 * The first test depends on its order, because the control remembers a completed swipe until the
 * next drag ends.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';

import { Swipe } from '@/components/swipe/Swipe';

/**
 * The same sum as the control's own threshold: a window 390 wide gives 350 / 2 - 21 = 154.
 */
const half = (Dimensions.get('window').width - 40) / 2 - 21;
const at = (pageX: number) => ({ nativeEvent: { pageX } });

const drag = async (...distances: number[]) => {
  const knob = screen.getByTestId('swipe-knob');
  await fireEvent(knob, 'responderGrant', at(30));
  for (const distance of distances) {
    await fireEvent(knob, 'responderMove', at(30 + distance));
  }
  // Released where it began: the last followed move decides, not the place of the release.
  await fireEvent(knob, 'responderRelease', at(30));
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('confirms a drag that reaches the middle, once, until a further drag has made it ready again', async () => {
  const handleSwipe = jest.fn();
  const { rerender } = await render(<Swipe key="first" label="Open" handleSwipe={handleSwipe} />);

  await drag(half - 1);
  expect(handleSwipe).not.toHaveBeenCalled();
  await drag(half);
  expect(handleSwipe).toHaveBeenCalledTimes(1);

  // This drag follows a completed one, so its moves are ignored and its offset stays 0.
  await drag(half + 20);
  expect(handleSwipe).toHaveBeenCalledTimes(1);
  await drag(half + 20);
  expect(handleSwipe).toHaveBeenCalledTimes(2);

  // A host whose action was refused gives the control a new key.
  await rerender(<Swipe key="second" label="Open" handleSwipe={handleSwipe} />);
  await drag(half + 20);
  expect(handleSwipe).toHaveBeenCalledTimes(3);
});

it('leaves the knob where it last was on its way when the finger goes beyond an end', async () => {
  const handleSwipe = jest.fn();
  await render(<Swipe handleSwipe={handleSwipe} />);
  // 5000 is beyond the range and ignored, so the offset stays 20.
  await drag(20, 5000);
  expect(handleSwipe).not.toHaveBeenCalled();
  await drag(half + 5, 5000);
  expect(handleSwipe).toHaveBeenCalledTimes(1);
});

it('a double tap of a screen reader confirms too', async () => {
  const handleSwipe = jest.fn();
  await render(<Swipe label="Open" handleSwipe={handleSwipe} />);
  const knob = screen.getByRole('button', { name: 'Open' });
  if (Platform.OS === 'ios') {
    await fireEvent(knob, 'accessibilityTap');
  } else {
    await fireEvent(knob, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  }
  expect(handleSwipe).toHaveBeenCalledTimes(1);
});
