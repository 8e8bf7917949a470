/*
 * Keeps at most one dialog in the state: a show action replaces whatever was there, and the hide
 * action clears it. The creators for showing come from one factory, which adds a value from
 * `takeOpening`; the reducer copies type, props and that value together, and the selectors read
 * them back.
 */
import { Dialogs, DialogTypes } from '@/store/dialog/dialogTypes';
import { sliceReducer } from '@/store/sliceReducer';
import { takeOpening } from '@/store/takeOpening';

/** The open dialog; its props hold the texts and callbacks that its component reads. */
interface DialogState {
  dialogProps?: object;
  dialogType?: Dialogs;
  /** Its place among all that was opened. */
  opening?: number;
}

type Root = { dialog: DialogState };

/**
 * The outer call fixes the dialog type once, when the module loads. The inner one runs for each
 * action, so `takeOpening` is called here and not in the reducer.
 */
const showDialog = (dialogType: Dialogs) => (dialogProps?: object) => ({
  type: DialogTypes.SHOW_DIALOG,
  dialogProps,
  dialogType,
  opening: takeOpening(),
});

export const DialogActions = {
  showMessageDialog: showDialog(Dialogs.MESSAGE),
  showSelectOptionDialog: showDialog(Dialogs.SELECT_OPTION),
  showApplyCouponDialog: showDialog(Dialogs.APPLY_COUPON),
  showTutorialDialog: showDialog(Dialogs.TUTORIAL),
  showFootfallMessageDialog: showDialog(Dialogs.FOOTFALL_MESSAGE),
  showFootfallTutorialDialog: showDialog(Dialogs.FOOTFALL_TUTORIAL),
  showConfirmSMSPinDialog: showDialog(Dialogs.CONFIRM_SMS_PIN),
  showWebViewDialog: showDialog(Dialogs.WEB_VIEW),
  showMediaPickerDialog: showDialog(Dialogs.MEDIA_PICKER),
  showQUVATutorialDialog: showDialog(Dialogs.QUVA_TUTORIAL),
  showDeleteAccountDialog: showDialog(Dialogs.DELETE_ACCOUNT),
  hideDialog: () => ({ type: DialogTypes.HIDE_DIALOG }),
};

export const DialogSelectors = {
  state: (state: Root) => state.dialog,
  isShowingDialog: (state: Root) => Boolean(state.dialog.dialogType),
  dialogProps: (state: Root) => state.dialog.dialogProps,
  dialogType: (state: Root) => state.dialog.dialogType,
  opening: (state: Root) => state.dialog.opening,
};

const initialState: DialogState = { dialogProps: undefined, dialogType: undefined };

export default sliceReducer<DialogState, typeof DialogActions>(initialState, {
  // Builds the state without spreading the old one, so a dialog shown without props does not
  // inherit those of the dialog before it.
  [DialogTypes.SHOW_DIALOG]: (_state, { dialogProps, dialogType, opening }) => ({ dialogProps, dialogType, opening }),
  [DialogTypes.HIDE_DIALOG]: () => initialState,
});
