import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppNotices } from '@/startup/AppNotices';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { appStore, type StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import { DialogActions } from '@/store/dialog/dialogSlice';

import { Phone } from './Phone';

/** The hosts of dialogs and panels as the app mounts them, with nothing open, over the given screens. */
export const renderNotices = (screens: ReactNode = <View />) => {
  appStore.dispatch(DialogActions.hideDialog());
  appStore.dispatch(BaseModalActions.hideBaseModal());
  return render(
    <Phone>
      <OverlayHost>
        {screens}
        <AppNotices />
      </OverlayHost>
    </Phone>,
  );
};

/** Dispatches and lets what it opens load. */
export const run = (step: StoreTask<unknown> | { type: string }) =>
  act(async () => {
    appStore.dispatch(step as { type: string });
    for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
  });
