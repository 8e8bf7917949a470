/*
 * Checks that a wait of ten seconds ends in an abort, both when no answer comes and when its body
 * never finishes.
 */
import { wire } from '~/src/testing/wire';
import { fetchInTime } from './fetchInTime';

const address = 'http://centre.test/silent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const outcome = async () => {
  const result = fetchInTime(address, {}, (answer) => answer.json()).catch((error: Error) => error.name);
  // Just reaches `longestWait`; a longer limit there needs a longer step here.
  await jest.advanceTimersByTimeAsync(10000);
  return result;
};

it('takes a server that stays silent for unreachable', async () => {
  wire.on('GET', '/silent', { after: new Promise(() => undefined) });
  await expect(outcome()).resolves.toBe('AbortError');
});

it('does the same with one whose answer breaks off', async () => {
  // Settles only through the signal, so the timer must still be running while the body is read.
  const json = (signal: AbortSignal) =>
    new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason)));
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(
      async (_address, options) => ({ json: () => json(options!.signal!) }) as unknown as Response,
    );
  await expect(outcome()).resolves.toBe('AbortError');
});
