import { type ReactNode, useCallback } from 'react';

import { Overlay } from '@/components/overlay/Overlay';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { Dialogs } from '@/store/dialog/dialogTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { dialogComponents } from './dialogComponents';
import { LateComponent } from './LateComponent';
import { MessageDialog } from './MessageDialog';
import { DialogPropsContext } from './useDialogProps';
import { useTopKey } from './useTopKey';

const noProps = {};

/** Draws the open dialog, if there is one, over whatever was opened before it. */
export const AppDialog = () => {
  const dispatch = useAppDispatch();
  const type = useAppSelector(DialogSelectors.dialogType);
  const props = useAppSelector(DialogSelectors.dialogProps);
  const topKey = useTopKey(useAppSelector(DialogSelectors.state), useAppSelector(BaseModalSelectors.state));
  const showFailure = useCallback(() => dispatch(showGenericErrorDialog()), [dispatch]);

  const frame = (dialog: ReactNode) => (
    <Overlay key={topKey}>
      <DialogPropsContext.Provider value={props}>{dialog}</DialogPropsContext.Provider>
    </Overlay>
  );

  if (type === Dialogs.MESSAGE) {
    return frame(<MessageDialog />);
  }
  const load = type && dialogComponents[type];
  return load ? (
    <LateComponent key={type} load={load} componentProps={noProps} frame={frame} onFailure={showFailure} />
  ) : null;
};
