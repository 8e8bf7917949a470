/**
 * Drops late answers. Make one for each kind of request; call it when a request starts, and ask what it gave when the
 * answer is there: false when a newer request of the kind has started meanwhile, or when the owner has changed.
 *
 *   const startCouponFetch = latestOnly();
 *   const isCurrent = startCouponFetch(() => UserSelectors.auth(getState())?.id);
 *   const result = await ...;
 *   if (isCurrent()) dispatch(...);
 */
export const latestOnly = () => {
  let newest = 0;
  return (getOwner: () => unknown = () => undefined): (() => boolean) => {
    newest += 1;
    const own = newest;
    const owner = getOwner();
    return () => own === newest && owner === getOwner();
  };
};
