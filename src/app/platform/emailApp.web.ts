/** A page cannot open an inbox. What the browser build is sent lies with the demo centre that it came from. */
export const emailApp = {
  openInbox: async (): Promise<void> => {
    window.open('/control/messages', '_blank', 'noopener');
  },
};
