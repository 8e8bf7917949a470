import { type ReactNode, useCallback } from 'react';

import { Overlay } from '@/components/overlay/Overlay';
import { openingOf } from '@/components/overlay/openings';
import { OverlayOpeningContext } from '@/components/overlay/overlayContexts';
import { showGenericErrorDialog } from '@/notices/dialogs';
import type { RootState } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { Dialogs } from '@/store/dialog/dialogTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { dialogComponents } from './dialogComponents';
import { LateComponent } from '@/components/loading/LateComponent';
import { MessageDialog } from './MessageDialog';
import { DialogPropsContext } from './useDialogProps';

const noProps = {};
const selectOpening = (state: RootState) => openingOf(DialogSelectors.state(state));

/** Draws the open dialog, if there is one, over whatever was opened before it. */
export const AppDialog = () => {
  const dispatch = useAppDispatch();
  const type = useAppSelector(DialogSelectors.dialogType);
  const props = useAppSelector(DialogSelectors.dialogProps);
  const opening = useAppSelector(selectOpening);
  const showFailure = useCallback(() => dispatch(showGenericErrorDialog()), [dispatch]);

  const frame = (dialog: ReactNode) => (
    <OverlayOpeningContext value={opening}>
      <Overlay>
        <DialogPropsContext.Provider value={props}>{dialog}</DialogPropsContext.Provider>
      </Overlay>
    </OverlayOpeningContext>
  );

  if (type === Dialogs.MESSAGE) {
    return frame(<MessageDialog />);
  }
  const load = type && dialogComponents[type];
  return load ? (
    <LateComponent key={type} load={load} componentProps={noProps} frame={frame} onFailure={showFailure} />
  ) : null;
};
