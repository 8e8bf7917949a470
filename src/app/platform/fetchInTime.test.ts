import { wire } from '~/src/testing/wire';
import { fetchInTime } from './fetchInTime';

it('takes a server that stays silent for unreachable', async () => {
  jest.useFakeTimers();
  wire.on('GET', '/silent', { after: new Promise(() => undefined) });
  const outcome = fetchInTime('http://centre.test/silent', {}).catch((error: Error) => error.name);
  await jest.advanceTimersByTimeAsync(10000);
  jest.useRealTimers();
  await expect(outcome).resolves.toBe('AbortError');
});
