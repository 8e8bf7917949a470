/** A page cannot open an inbox. What the browser build is sent lies with the demo centre that it came from. */
export const emailApp = {
  openInbox: async (): Promise<void> => {
    // One window for all visits. It knows the app that opened it, and hands it the links that are followed there.
    window.open('/control/messages', 'mailbox');
  },
};
