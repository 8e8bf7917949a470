import type { NetworkReport } from './network';

export type { NetworkReport };

const report = (): NetworkReport => ({ isConnected: navigator.onLine });

export const network = {
  getState: async () => report(),
  subscribe: (listener: (report: NetworkReport) => void) => {
    const tell = () => listener(report());
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    // As phones do: who doesn't listen while the page is hidden would never learn what changed meanwhile.
    tell();
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
