/*
 * Checks that a link arriving as an event before any subscription is returned by `getInitialLink`
 * on iOS, and ignored elsewhere.
 */
import { Linking, Platform } from 'react-native';

const push = 'centre-demo://parking-spot';

it('finds the link of a push that has started an iPhone app before anybody subscribes', async () => {
  let tell: ((event: { url: string }) => void) | undefined;
  const remove = jest.fn();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
    tell = listener;
    return { remove } as never;
  });
  // Loaded after the spies are set, because the module adds its early listener while it loads.
  const { links } = jest.requireActual<typeof import('./links')>('./links');

  tell?.({ url: push });
  const isIPhone = Platform.OS === 'ios';
  await expect(links.getInitialLink()).resolves.toBe(isIPhone ? push : null);
  expect(remove).toHaveBeenCalledTimes(isIPhone ? 1 : 0);
});
