/*
 * Shows a one-time dialog about saving deals. The hook waits until the screen has focus and saving
 * is on offer, reads the stored flag, then starts a timer that dispatches the dialog. Closing the
 * dialog stores the flag, which keeps later visits from showing it.
 */
import { useEffect, useEffectEvent } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { Images } from '@/constants/Images';
import { hideDialog, showTutorialDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { canVisitorsSaveDeals } from '../services/dealRules';

/**
 * In milliseconds, counted from when the stored flag has been read.
 */
const tutorialDelay = 1000;

const showDealsTutorial = (): StoreTask<void> => (dispatch, getState) => {
  const text = (name: string) => getText(getState(), `deals_tutorial_dialog_${name}`);
  const { action_color: color } = ConfigSelectors.themeConfig(getState());
  // Serves both callbacks of the dialog, so either one stores the flag. Until then the dialog
  // counts as not shown.
  const close = () => {
    void LocalStorage.storeDealsListTutorialShownState(true);
    dispatch(hideDialog());
  };
  dispatch(
    showTutorialDialog(
      Images.icCouponFilled,
      undefined,
      [color],
      text('title_label'),
      text('description_label'),
      text('button'),
      color,
      close,
      close,
    ),
  );
};

/** Tells once that deals can be saved, a moment after the list has come into view. */
export const useDealsTutorial = () => {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(canVisitorsSaveDeals);
  const hasFocus = useHasFocus();
  // An effect event stays out of the dependencies, so it cannot restart the timer.
  const show = useEffectEvent(() => dispatch(showDealsTutorial()));

  useEffect(() => {
    if (!hasFocus || !isOffered) return undefined;
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void LocalStorage.getDealsListTutorialShownState().then((isShown) => {
      if (isWanted && !isShown) timer = setTimeout(() => show(), tutorialDelay);
    });
    // Covers both stages of waiting: `isWanted` stops a read still under way from starting a
    // timer, and `clearTimeout` stops one already running. With no timer yet, clearing undefined
    // does nothing.
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [hasFocus, isOffered]);
};
