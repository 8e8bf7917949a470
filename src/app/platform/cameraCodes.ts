/** The phones read codes by themselves. */
export const prepareCodeReading = async (): Promise<void> => undefined;
