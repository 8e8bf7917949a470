/** A page knows nobody's finger: there is always another way in. */
export const biometrics = {
  isAvailable: async (): Promise<boolean> => false,
  ask: async (_message: string, _cancelLabel?: string): Promise<boolean> => false,
};
