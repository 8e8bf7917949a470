import type { ReactNode } from 'react';

import { LateComponent } from '@/components/loading/LateComponent';
import type { LoadComponent } from '@/components/loading/LateComponent';
import { Overlay } from '@/components/overlay/Overlay';
import { OverlayOpeningContext } from '@/components/overlay/overlayContexts';
import { NoticePropsContext } from '@/components/overlay/useNoticeProps';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { Dialogs } from '@/store/dialog/dialogTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { MessageDialog } from './MessageDialog';

const noProps = {};

interface AppDialogProps {
  /** The component of each kind of dialog, loaded when it is first shown. A kind without a row shows nothing. */
  components: Partial<Record<Dialogs, LoadComponent>>;
}

/** Draws the open dialog, if there is one, over whatever was opened before it. */
export const AppDialog = ({ components }: AppDialogProps) => {
  const dispatch = useAppDispatch();
  const type = useAppSelector(DialogSelectors.dialogType);
  const props = useAppSelector(DialogSelectors.dialogProps);
  const opening = useAppSelector(DialogSelectors.opening);

  const frame = (dialog: ReactNode) => (
    <OverlayOpeningContext value={opening}>
      <Overlay>
        <NoticePropsContext value={props}>{dialog}</NoticePropsContext>
      </Overlay>
    </OverlayOpeningContext>
  );

  if (type === Dialogs.MESSAGE) {
    return frame(<MessageDialog />);
  }
  const load = type && components[type];
  return load ? (
    <LateComponent
      key={type}
      load={load}
      componentProps={noProps}
      frame={frame}
      onFailure={() => dispatch(showGenericErrorDialog())}
    />
  ) : null;
};
