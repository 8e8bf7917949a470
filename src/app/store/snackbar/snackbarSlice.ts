import type { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { sliceReducer } from '@/store/sliceReducer';
import { SnackbarTypes } from '@/store/snackbar/snackbarTypes';

type SnackbarAction = (() => void) | undefined;

interface SnackbarState {
  message: string;
  type?: AlertType;
  isVisible: boolean;
  automaticHide: boolean;
  action?: SnackbarAction;
  isPressDisable: boolean;
  title?: string;
}

type Root = { snackbar: SnackbarState };

export const SnackbarActions = {
  setMessage: (message: string) => ({ type: SnackbarTypes.SET_MESSAGE, payload: message }),
  setType: (type: AlertType | undefined) => ({ type: SnackbarTypes.SET_TYPE, payload: type }),
  setIsVisible: (isVisible: boolean) => ({ type: SnackbarTypes.SET_IS_VISIBLE, payload: isVisible }),
  setAutomaticHide: (automaticHide: boolean) => ({ type: SnackbarTypes.SET_AUTOMATIC_HIDE, payload: automaticHide }),
  setAction: (action: SnackbarAction) => ({ type: SnackbarTypes.SET_ACTION, payload: action }),
  setIsPressDisable: (isPressDisable: boolean) => ({
    type: SnackbarTypes.SET_IS_PRESS_DISABLE,
    payload: isPressDisable,
  }),
  setTitle: (title: string | undefined) => ({ type: SnackbarTypes.SET_TITLE, payload: title }),
};

export const SnackbarSelectors = {
  state: (state: Root) => state.snackbar,
  title: (state: Root) => state.snackbar.title,
  message: (state: Root) => state.snackbar.message,
  type: (state: Root) => state.snackbar.type,
  isVisible: (state: Root) => state.snackbar.isVisible,
  automaticHide: (state: Root) => state.snackbar.automaticHide,
  action: (state: Root) => state.snackbar.action,
  isPressDisable: (state: Root) => state.snackbar.isPressDisable,
};

const initialState: SnackbarState = {
  message: '',
  type: undefined,
  isVisible: false,
  automaticHide: true,
  action: undefined,
  isPressDisable: true,
  title: undefined,
};

export default sliceReducer<SnackbarState, typeof SnackbarActions>(initialState, {
  [SnackbarTypes.SET_MESSAGE]: 'message',
  [SnackbarTypes.SET_TYPE]: 'type',
  [SnackbarTypes.SET_IS_VISIBLE]: 'isVisible',
  [SnackbarTypes.SET_AUTOMATIC_HIDE]: 'automaticHide',
  [SnackbarTypes.SET_ACTION]: 'action',
  [SnackbarTypes.SET_IS_PRESS_DISABLE]: 'isPressDisable',
  [SnackbarTypes.SET_TITLE]: 'title',
});
