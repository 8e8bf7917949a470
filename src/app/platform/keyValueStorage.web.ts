/** Asynchronous like the phone's, so that a full or forbidden storage ends in a rejected promise here too. */
export const keyValueStorage = {
  getItem: async (key: string) => window.localStorage.getItem(key),
  setItem: async (key: string, value: string) => window.localStorage.setItem(key, value),
  removeItem: async (key: string) => window.localStorage.removeItem(key),
  isEmpty: async () => window.localStorage.length === 0,
};
