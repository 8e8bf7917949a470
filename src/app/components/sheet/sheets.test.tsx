/*
 * Drives the sheets through opening, closing and reopening by drawing them again with other props,
 * and checks what is drawn, which callbacks ran and whether the back button is taken. Faked time
 * decides how far a slide has come: 10 ms leave a run unfinished, 400 or 1000 end it. The last
 * cases check the outline of the ticket's teeth as text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, Keyboard, Platform, Text } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { BaseBottomSheet } from '@/components/sheet/BaseBottomSheet';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { zigZagPath } from '@/components/sheet/zigZagPath';
import { backButton } from '@/platform/backButton';

// Animations on the phone's own side end after some 16 ms here.
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
/**
 * Hidden elements count as well, so that null means gone and not merely out of a screen reader's
 * reach.
 */
const backdrop = () => screen.queryByTestId('sheet-backdrop', { includeHiddenElements: true });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('BaseBottomSheet', () => {
  const onDismiss = jest.fn();
  const sheet = (show: boolean) => (
    <BaseBottomSheet show={show} height={400} onDismiss={onDismiss}>
      <Text>map</Text>
    </BaseBottomSheet>
  );

  // `useSlide` starts undrawn for a closed sheet, which leaves out the backdrop only; the children
  // are mounted in either case.
  it('keeps its content while closed, and dims the screen until the closing run has ended', async () => {
    const { rerender } = await render(sheet(false));
    expect(backdrop()).toBeNull();
    expect(screen.getByText('map', { includeHiddenElements: true })).toBeTruthy();

    await rerender(sheet(true));
    await fireEvent.press(backdrop()!);
    await fireEvent.press(screen.getByTestId('sheet-close'));
    // One call from each press; `show` is still true, so the sheet stays.
    expect(onDismiss).toHaveBeenCalledTimes(2);
    expect(screen.getByText('map')).toBeTruthy();

    await wait(1000);
    await rerender(sheet(false));
    await wait(10);
    expect(backdrop()).not.toBeNull();
    await wait(1000);
    expect(backdrop()).toBeNull();
  });

  // Reopening cleans up the effect of the closing run first, so the end of that run can no longer
  // remove the backdrop.
  it('stays dimmed when it is opened again during a closing run', async () => {
    const { rerender } = await render(sheet(true));
    await wait(1000);
    await rerender(sheet(false));
    await wait(10);
    await rerender(sheet(true));
    await wait(1000);
    expect(backdrop()).not.toBeNull();
  });
});

describe('BottomSheet', () => {
  it('closes by icon, backdrop and back button; without icon the back button does nothing but stays taken', async () => {
    const onClosePress = jest.fn();
    const sheet = (isVisible: boolean, hasIcon?: boolean) => (
      <OverlayHost>
        <BottomSheet isVisible={isVisible} title="Payment" onClosePress={onClosePress} hasIcon={hasIcon}>
          <Text>amount</Text>
        </BottomSheet>
      </OverlayHost>
    );
    const { rerender } = await render(sheet(true));
    await fireEvent.press(screen.getByTestId('header-back'));
    await fireEvent.press(backdrop()!);
    expect(backButton.press()).toBe(true);
    expect(onClosePress).toHaveBeenCalledTimes(3);

    // `BottomSheet` now passes no back action, yet `BottomModal` still answers true; the count
    // stays at 3.
    await rerender(sheet(true, false));
    expect(screen.queryByTestId('header-back')).toBeNull();
    expect(backButton.press()).toBe(true);
    expect(onClosePress).toHaveBeenCalledTimes(3);

    await rerender(sheet(false));
    // The button is given back as the closing begins, before the content has slid out.
    expect(backButton.press()).toBe(false);
    await wait(400);
    expect(screen.queryByText('amount', { includeHiddenElements: true })).toBeNull();
  });

  it('stays open when what opens it is tapped twice', async () => {
    const Opener = () => {
      const [isVisible, setIsVisible] = useState(false);
      return (
        <>
          <PressArea accessibilityLabel="Pay" onPress={() => setIsVisible(true)} />
          <BottomSheet isVisible={isVisible} onClosePress={() => setIsVisible(false)} />
        </>
      );
    };
    await render(<Opener />);
    const tap = (timestamp: number) => ({ nativeEvent: { pageX: 100, pageY: 200, timestamp } });
    await fireEvent.press(screen.getByLabelText('Pay'), tap(1000));
    // Same spot, 150 ms after the opening tap: taken for the second half of a double tap and
    // ignored. The tap at 2150 comes late enough to close.
    await fireEvent.press(backdrop()!, tap(1150));
    await wait(1000);
    expect(backdrop()).not.toBeNull();
    await fireEvent.press(backdrop()!, tap(2150));
    await wait(1000);
    expect(backdrop()).toBeNull();
  });

  it('keeps what it shows until it has slid out, though the caller has forgotten it', async () => {
    const sheet = (name?: string) => (
      <BottomSheet isVisible={name !== undefined} title={name}>
        {name && <Text>{`about ${name}`}</Text>}
      </BottomSheet>
    );
    const { rerender } = await render(sheet('one'));
    // Still visible, so `BottomModal` takes over the new children; the next draw is not, and keeps
    // them, title row included.
    await rerender(sheet('other'));
    await rerender(sheet());
    expect(screen.getByText('about other', { includeHiddenElements: true })).toBeTruthy();
    await wait(400);
    expect(screen.queryByText('about other', { includeHiddenElements: true })).toBeNull();
  });

  it('stands above the keyboard, for which only Android makes the window smaller', async () => {
    const listeners: Record<string, (event: object) => void> = {};
    // Catches the listeners as the sheet registers them, so that the test can play the keyboard.
    // The real method may return once they are registered.
    const listening = jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
      listeners[name] = listener as (event: object) => void;
      return { remove: () => undefined } as never;
    });
    await render(<BottomSheet isVisible title="Vehicle" />);
    listening.mockRestore();
    await act(async () => listeners.keyboardWillShow?.({ duration: 0, endCoordinates: { screenY: 500 } }));
    // The keyboard's top edge is at 500, so on iOS it covers the window's height less 500;
    // elsewhere no spacer is found.
    const room = screen.queryByTestId('ios-keyboard-spacer')?.props.style.height;
    expect(room).toBe(Platform.OS === 'ios' ? Dimensions.get('window').height - 500 : undefined);
  });

  it('starts afresh when it is opened again before it has slid out', async () => {
    const Step = () => {
      const [step, setStep] = useState('first');
      return <Text onPress={() => setStep('second')}>{step}</Text>;
    };
    const sheet = (isVisible: boolean) => (
      <BottomSheet isVisible={isVisible}>
        <Step />
      </BottomSheet>
    );
    const { rerender } = await render(sheet(true));
    await fireEvent.press(screen.getByText('first'));
    await rerender(sheet(false));
    expect(screen.getByText('second', { includeHiddenElements: true })).toBeTruthy();
    // The count of openings goes from 0 to 1 and, as the column's key, mounts `Step` anew, though
    // the old one was still drawn.
    await rerender(sheet(true));
    expect(screen.getByText('first')).toBeTruthy();
  });
});

// Width 10 is less than one tooth and still gets one, 30 gets two of 15, and 50 gets three of
// 16.67, whose points are rounded to two decimals.
test.each([
  [10, 7, 'M0 7L0 0L10 0L10 7L5 0L0 7Z'],
  [30, 7, 'M0 7L0 0L30 0L30 7L22.5 0L15 7L7.5 0L0 7Z'],
  [50, 5, 'M0 5L0 0L50 0L50 5L41.67 0L33.33 5L25 0L16.67 5L8.33 0L0 5Z'],
])('the teeth of a band %d wide', (width, height, path) => {
  expect(zigZagPath(width, height)).toBe(path);
});
