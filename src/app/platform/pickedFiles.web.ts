export const pickedFiles = {
  /** The page lets go of its copy. */
  forget: (uri: string): void => {
    if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
  },
};
