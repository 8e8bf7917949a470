let count = 0;

/** Payments that a visitor is busy with. What can wait must not come between. */
export const paymentsUnderWay = {
  /** Gives the function to be called at its end. */
  begin: (): (() => void) => {
    count += 1;
    return () => {
      count -= 1;
    };
  },
  areThere: (): boolean => count > 0,
};
