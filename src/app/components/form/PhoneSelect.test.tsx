/*
 * Tests the country picker with the full list of countries: the delayed search, the mark on the
 * chosen row, and the closing of the modal after a pick. Rows are read through their accessibility
 * role and label, and the modal's state through the real store. Fake timers make the search delay
 * exact.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { Phone } from '~/src/testing/Phone';
import { Countries } from '@/constants/Countries';
import { showCountryCodeBaseModal } from '@/notices/baseModals';
import { appStore } from '@/store/appStore';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';

import { PhoneSelect } from './PhoneSelect';

const options = Countries.map((country, index) => ({ id: String(index), name: country.name, country }));

const open = (props: Partial<ComponentProps<typeof PhoneSelect>> = {}) =>
  render(
    <Phone>
      <PhoneSelect options={options} {...props} />
    </Phone>,
  );

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

/**
 * Waits out the full 300 milliseconds, so the list is already filtered when this returns.
 */
const search = async (text: string) => {
  await fireEvent.changeText(screen.getByTestId('country-search'), text);
  await wait(300);
};

/**
 * Takes the prefix off a row's label: "Portugal +351" becomes "Portugal".
 */
const namesOf = (rows: { props: Record<string, unknown> }[]) =>
  rows.map(({ props }) => String(props.accessibilityLabel).replace(/ \+\d+$/, ''));
const shownNames = () => namesOf(screen.queryAllByRole('radio'));
const chosenNames = () => namesOf(screen.queryAllByRole('radio', { checked: true }));
const isModalOpen = () => BaseModalSelectors.isShowingBaseModal(appStore.getState());

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the search waits for a pause in typing and looks at names only', async () => {
  await open();
  await fireEvent.changeText(screen.getByTestId('country-search'), 'po');
  await wait(200);
  await fireEvent.changeText(screen.getByTestId('country-search'), ' PORT ');
  await wait(200);
  // 400 milliseconds after the first text but only 200 after the second: the list is still whole,
  // because each change starts the wait anew.
  expect(shownNames()[0]).toBe('Afghanistan');
  await wait(100);
  expect(shownNames()).toEqual(['Portugal']);

  await search('guinea');
  expect(shownNames()).toEqual(['Equatorial Guinea', 'Guinea', 'Guinea-Bissau', 'Papua New Guinea']);
  // Portugal has this prefix, yet no row matches, as prefixes are not searched.
  await search('+351');
  expect(shownNames()).toEqual([]);
  await search('');
  expect(shownNames()[0]).toBe('Afghanistan');
});

test('a pick moves the mark, hands over the place in the shown list, and then closes the modal', async () => {
  appStore.dispatch(showCountryCodeBaseModal({ options, onOptionPress: () => undefined }));
  const picks: unknown[] = [];
  await open({
    selectedOption: options[0],
    // Noting whether the modal is open inside the callback proves the order: the pick is handed
    // over first, then the modal closes.
    onOptionPress: ({ name }, index) => picks.push([name, index, isModalOpen()]),
  });
  expect(chosenNames()).toEqual(['Afghanistan']);

  await search('korea');
  await fireEvent.press(screen.getByText('Korea, Republic of Korea'));
  expect(picks).toEqual([['Korea, Republic of Korea', 1, true]]);
  // The mark has moved although the selectedOption prop still names the first country.
  expect(chosenNames()).toEqual(['Korea, Republic of Korea']);
  expect(isModalOpen()).toBe(false);
});

test("inside a screen's own sheet a pick leaves the modal alone", async () => {
  appStore.dispatch(showCountryCodeBaseModal({ options, onOptionPress: () => undefined }));
  await open({ onModal: true });
  await fireEvent.press(screen.getByText('Albania'));
  expect(isModalOpen()).toBe(true);
});
