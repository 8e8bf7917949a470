/*
 * Checks which buttons each variant of the introduction offers and how the main button moves
 * through the pages. Real translations are put into the store first, so the tests can look for the
 * words a user reads.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { Phone } from '~/src/testing/Phone';
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';

const translations = {
  walkthrough_screen_get_started_button: 'Get started',
  walkthrough_screen_start_now_button: 'Have an account?',
  quva_auth_login_screen_title_label: 'Sign in',
  walkthrough_screen_skip_button: 'Skip',
  walkthrough_screen_start_without_login: 'Go on without account',
  quva_onboarding_screen_next_button: 'Next',
  quva_onboarding_screen_book_button: 'Book',
};
const handlers = { onFinishButtonPress: jest.fn(), onSkipButtonPress: jest.fn(), onLoginButtonPress: jest.fn() };
/**
 * Collects every text on the screen except those of the pages, in drawing order. A button made of
 * two texts gives two entries, such as 'Have an account?' and 'Sign in'.
 */
const buttons = () =>
  screen
    .getAllByText(/./)
    .map((text) => text.props.children)
    .filter((text) => !/^page/.test(text));

/**
 * The `null` child stands for a page that is left out by a condition. If it counted, a single page
 * would not be the last one and the second half of the variant test would fail.
 */
const renderPages = (pages: number, variant: { walkthrough?: boolean; bookingService?: boolean }) =>
  render(
    <Phone>
      <BaseOnboarding {...variant} {...handlers}>
        {null}
        {Array.from({ length: pages }, (_, page) => (
          <Text key={page}>{`page ${page + 1}`}</Text>
        ))}
      </BaseOnboarding>
    </Phone>,
  );

beforeEach(() => {
  jest.clearAllMocks();
  appStore.dispatch(ConfigActions.setFirebaseConfig({ translations }));
});

test.each([
  [{ bookingService: true }, ['Next', 'Skip'], ['Book', 'Skip']],
  [{}, ['Next', 'Skip'], ['Next', 'Skip']],
  [{ walkthrough: true }, ['Skip'], ['Get started', 'Have an account?', 'Sign in', 'Go on without account']],
])('what can be pressed in %j before and on the last page', async (variant, before, onLast) => {
  // With two pages the opening page is not the last, and with one page it is, so both states are
  // reached without any scrolling.
  const { unmount } = await renderPages(2, variant);
  expect(buttons()).toEqual(before);
  await unmount();
  await renderPages(1, variant);
  expect(buttons()).toEqual(onLast);
});

test('the main button moves one page at a time and finishes on the last', async () => {
  // Scrolling is replaced by nothing, so the step to the second page has to come from the
  // component's own state and not from a scroll event.
  const scrollTo = jest
    .spyOn(ScrollView.prototype as never, 'scrollTo' as never)
    .mockImplementation((() => undefined) as never);
  await renderPages(2, { bookingService: true });
  await fireEvent.press(screen.getByText('Next'));
  expect(handlers.onFinishButtonPress).not.toHaveBeenCalled();
  // This label exists on the last page only, so finding it also proves that the first press moved
  // on.
  await fireEvent.press(screen.getByText('Book'));
  expect(handlers.onFinishButtonPress).toHaveBeenCalledTimes(1);
  scrollTo.mockRestore();
});
