import { useState } from 'react';

/**
 * No code counts twice. Who presses again, because what came after the code has failed or was left, goes on with what it
 * has opened.
 */
export const useConfirmedCode = <Opened>(confirm: (code: string) => Promise<Opened | undefined>) => {
  const [confirmed, setConfirmed] = useState<{ code: string; opened: Opened }>();

  return async (code: string): Promise<Opened | undefined> => {
    if (confirmed?.code === code) return confirmed.opened;
    const opened = await confirm(code);
    if (opened !== undefined) setConfirmed({ code, opened });
    return opened;
  };
};
