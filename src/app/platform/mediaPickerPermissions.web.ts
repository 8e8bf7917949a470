/** The browser's file question is the permission. */
export const mediaPickerPermissions = {
  requestCamera: async (): Promise<boolean> => true,
  requestLibrary: async (): Promise<boolean> => true,
};
