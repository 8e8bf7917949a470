import { act, render, screen } from '@testing-library/react-native';

import { Loading } from './Loading';

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const isDrawn = () => screen.toJSON() !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it stays until its hiding has ended, and a new showing during the hiding keeps it', async () => {
  await render(<Loading />);
  expect(isDrawn()).toBe(false);
  await screen.rerender(<Loading show />);
  await wait(1000);
  expect(isDrawn()).toBe(true);

  await screen.rerender(<Loading show={false} />);
  await wait(10);
  expect(isDrawn()).toBe(true);
  await screen.rerender(<Loading show />);
  await wait(1000);
  expect(isDrawn()).toBe(true);

  await screen.rerender(<Loading show={false} />);
  await wait(1000);
  expect(isDrawn()).toBe(false);
});
