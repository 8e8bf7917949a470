/*
 * Checks that a kept token survives its owner's e-mail and is gone after another's.
 */
import { pendingUserToken } from './pendingUserToken';

it('lets only the visitor to whom the token belongs go on with it', async () => {
  const start = async () => {
    await pendingUserToken.storeOwner('maria@example.com');
    await pendingUserToken.store('token');
  };
  await start();
  // Leading space and capital still count as the same address.
  await pendingUserToken.keepOnlyFor(' Maria@example.com');
  await expect(pendingUserToken.read()).resolves.toBe('token');
  // A mismatch removes the owner entry too, so 'old' below has none.
  await pendingUserToken.keepOnlyFor('rui@example.com');
  await expect(pendingUserToken.read()).resolves.toBeNull();

  // A token whose owner nobody noted could be anyone's.
  await pendingUserToken.store('old');
  await pendingUserToken.keepOnlyFor('rui@example.com');
  await expect(pendingUserToken.read()).resolves.toBeNull();
});
