import { createContext, useContext } from 'react';

import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppSelector } from '@/store/hooks';

/**
 * The props of the dialog that the host draws. A dialog that is being closed or replaced keeps reading its own from
 * here while the store already holds the next dialog's.
 */
export const DialogPropsContext = createContext<object | undefined>(undefined);

/** The texts and callbacks of the open dialog; which ones they are, the dialog's kind tells. */
export const useDialogProps = <Props extends object>(): Partial<Props> => {
  const ownProps = useContext(DialogPropsContext);
  const openProps = useAppSelector(DialogSelectors.dialogProps);
  return (ownProps ?? openProps ?? {}) as Partial<Props>;
};
