/** The next screen may open when the one before has settled, which takes a while. */
export const settle = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
