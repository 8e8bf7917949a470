/*
 * Runs the hook against made-up window measurements and a fake scroller, and checks how far it
 * scrolls. `openForm` sets up the focused field, the scroller and the frame; each test then calls
 * `handleLayout` itself, as a layout change would. The suite runs on iOS only.
 */
import { renderHook } from '@testing-library/react-native';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, TextInput, type View } from 'react-native';

import { IS_IOS } from '@/constants/platform';

import { useFocusedFieldInSight } from './useFocusedFieldInSight';

type Measured = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

/**
 * Answers at once, within the call, so a test can check `scrollTo` right after `handleLayout`.
 */
const at = (top: number, height: number) => ({
  measureInWindow: (answer: (...frame: number[]) => void) => answer(0, top, 320, height),
});
const makeScroller = () => ({ scrollTo: jest.fn() });
const scrolledTo = (y: number) =>
  ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

/** The keyboard leaves a form the window from 100 to 300; the field with the focus is 60 high. */
const openForm = async (fieldTop: number) => {
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(at(fieldTop, 60) as unknown as Measured);
  const scroller = { current: makeScroller() };
  const { result } = await renderHook(() => useFocusedFieldInSight(scroller as unknown as { current: ScrollView }));
  result.current.frame.current = at(100, 200) as unknown as View;
  return { scroller, ...result.current };
};

afterEach(() => jest.restoreAllMocks());

// Android's own scroll views do it.
(IS_IOS ? describe : describe.skip)('the field with the focus, once the keyboard is up', () => {
  // The field's bottom plus 40 of spare room, less the window's end at 300: 340 + 60 + 40 - 300 =
  // 140, and 230 + 60 + 40 - 300 = 30.
  it.each([
    { where: 'under the keyboard', fieldTop: 340, y: 140 },
    { where: 'at its edge, without room for what is wrong', fieldTop: 230, y: 30 },
  ])('comes into sight from $where', async ({ fieldTop, y }) => {
    const { scroller, handleLayout } = await openForm(fieldTop);
    handleLayout();
    expect(scroller.current.scrollTo).toHaveBeenCalledWith({ y, animated: true });
  });

  // 190 + 60 + 40 ends at 290, 10 short of the edge, so nothing is hidden.
  it('stays where it is in sight', async () => {
    const { scroller, handleLayout } = await openForm(190);
    handleLayout();
    expect(scroller.current.scrollTo).not.toHaveBeenCalled();
  });

  it('is found in a form that took the place of a scrolled one', async () => {
    const { scroller, handleLayout, handleScroll } = await openForm(340);
    handleScroll(scrolledTo(200));
    handleLayout();
    // The 200 already scrolled is added to the 140 still hidden.
    expect(scroller.current.scrollTo).toHaveBeenCalledWith({ y: 340, animated: true });
    // Has to be a new object: the hook compares scrollers by identity and counts from 0 for one
    // whose scrolling it has not seen.
    scroller.current = makeScroller();
    handleLayout();
    expect(scroller.current.scrollTo).toHaveBeenCalledWith({ y: 140, animated: true });
  });
});
