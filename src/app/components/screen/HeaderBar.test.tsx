/*
 * Renders the header bar and presses its buttons to check who handles a press, which parts show
 * for which props, and that animated colours reach the outer view. Going back is replaced by a
 * mock, so no navigator is needed. Mocks are not cleared within a test: the expected counts add up
 * over its steps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { Images } from '@/constants/Images';
import { navigationService } from '@/navigation/navigationService';

it('goes back, or leaves that to the screen, which gets the way back', async () => {
  const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation(() => undefined);
  const { rerender } = await render(<HeaderBar title="Stores" />);
  await fireEvent.press(screen.getByTestId('header-back'));
  expect(goBack).toHaveBeenCalledTimes(1);

  const onBackPress = jest.fn();
  await rerender(<HeaderBar title="Stores" onBackPress={onBackPress} />);
  await fireEvent.press(screen.getByTestId('header-back'));
  // Still 1: with a handler of its own, the screen decides and the bar does not go back.
  expect(goBack).toHaveBeenCalledTimes(1);
  // The first argument of the first call is the way back; calling it raises the count to 2.
  onBackPress.mock.calls[0][0]();
  expect(goBack).toHaveBeenCalledTimes(2);
});

it('has nothing to read out where there is no title', async () => {
  await render(<HeaderBar title="" />);
  // An empty text element would be found by this query, so null shows that none was drawn.
  expect(screen.queryByText('')).toBeNull();
});

it('shows a second icon only beside a first one, each with its own action', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const actions = { onIconPress: first, onRightIconPress2: second };
  // The second icon comes without a first one here, and must stay away.
  const { rerender } = await render(<HeaderBar rightIcon2={Images.icClose} {...actions} />);
  expect(screen.queryByTestId('header-icon-2')).toBeNull();

  await rerender(<HeaderBar rightIcon={Images.icFilter} rightIcon2={Images.icClose} {...actions} />);
  await fireEvent.press(screen.getByTestId('header-icon-2'));
  expect([first, second].map((action) => action.mock.calls.length)).toEqual([0, 1]);

  await rerender(<HeaderBar rightButtonLabel="Clear" rightIcon={Images.icFilter} {...actions} />);
  await fireEvent.press(screen.getByText('Clear'));
  await fireEvent.press(screen.getByTestId('header-icon'));
  // The text button and the first icon share one callback, hence 2; the second's 1 is left from
  // the step before.
  expect([first, second].map((action) => action.mock.calls.length)).toEqual([2, 1]);
});

it('follows the colours of a screen that animates it', async () => {
  // Needs a component that can take a ref, which the class provides.
  const AnimatedHeaderBar = Animated.createAnimatedComponent(HeaderBar);
  const progress = new Animated.Value(0);
  const backgroundColor = progress.interpolate({ inputRange: [0, 1], outputRange: ['#FFFFFF00', '#FFFFFF'] });
  await render(<AnimatedHeaderBar title="Store" backgroundColor={backgroundColor} />);
  // Reads the root's style afresh at each call and merges the style array, where the colour sits
  // in an entry of its own.
  const colour = () => StyleSheet.flatten(screen.root!.props.style).backgroundColor;
  expect(colour()).toBe('rgba(255, 255, 255, 0)');
  await act(async () => progress.setValue(1));
  expect(colour()).toBe('rgba(255, 255, 255, 1)');
});
