import type { ReactNode } from 'react';

import { LateComponent } from '@/components/loading/LateComponent';
import type { LoadComponent } from '@/components/loading/LateComponent';
import { OfOpeningScreen } from '@/components/overlay/OfOpeningScreen';
import { OverlayOpeningContext } from '@/components/overlay/overlayContexts';
import { NoticePropsContext } from '@/components/overlay/useNoticeProps';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { hideBaseModal } from '@/notices/baseModals';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import type { BaseModal } from '@/store/baseModal/baseModalTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const noProps = {};

/** What a panel that draws its own frame gets from the host. */
export interface OwnPanelProps {
  isVisible: boolean;
  onClosePress: () => void;
}

export interface SheetRow {
  load: LoadComponent;
  /** Stands nearly as high as the screen, whatever its content. */
  isTall?: boolean;
  /** A question of the app itself, which no screen has opened. */
  isOverAnyScreen?: boolean;
}

interface AppBaseModalProps {
  /** The content of each kind of panel that stands in a bottom sheet, loaded when it is first shown. */
  sheets: Partial<Record<BaseModal, SheetRow>>;
  /** Questions of the app itself that draw their own frame. */
  ownPanels: Partial<Record<BaseModal, LoadComponent<OwnPanelProps>>>;
}

/** Draws the open panel, if there is one, over whatever was opened before it. It shows for as long as it is rendered. */
export const AppBaseModal = ({ sheets, ownPanels }: AppBaseModalProps) => {
  const dispatch = useAppDispatch();
  const type = useAppSelector(BaseModalSelectors.baseModalType);
  const props = useAppSelector(BaseModalSelectors.baseModalProps);
  const opening = useAppSelector(BaseModalSelectors.opening);

  const closeModal = () => dispatch(hideBaseModal());
  const showFailure = () => {
    closeModal();
    dispatch(showGenericErrorDialog());
  };

  const sheet = type && sheets[type];
  if (sheet) {
    const frame = (panel: ReactNode) => (
      <BottomSheet isVisible title="" onClosePress={closeModal} style={sheet.isTall ? { marginTop: 60 } : undefined}>
        <NoticePropsContext value={props}>{panel}</NoticePropsContext>
      </BottomSheet>
    );
    const content = (
      <LateComponent key={type} load={sheet.load} componentProps={noProps} frame={frame} onFailure={showFailure} />
    );
    return (
      <OverlayOpeningContext value={opening}>
        {sheet.isOverAnyScreen ? (
          content
        ) : (
          <OfOpeningScreen opening={opening} onScreenClosed={closeModal}>
            {content}
          </OfOpeningScreen>
        )}
      </OverlayOpeningContext>
    );
  }

  const ownPanel = type && ownPanels[type];
  return ownPanel ? (
    <OverlayOpeningContext value={opening}>
      <LateComponent
        key={type}
        load={ownPanel}
        componentProps={{ isVisible: true, onClosePress: closeModal }}
        onFailure={showFailure}
      />
    </OverlayOpeningContext>
  ) : null;
};
