/*
 * Builds store tasks that put a dialog's props, callbacks included, into the dialog slice. Many
 * openers fill a missing callback with the shared `hide` helper, while some pass it on unset. The
 * error dialogs go through `errorDialogOpener`, which looks up the missing texts and hands over to
 * `showMessageDialog`. The forced sign-in dialog dispatches its action directly and sets
 * `explainsErrors`, which `errorDialogOpener` reads before it opens anything, so a plain error
 * cannot push it away.
 */
import { getText } from '@/services/useText';
import type { AppDispatch, StoreTask } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

import type {
  ApplyCouponDialogProps,
  Callback,
  FootfallDialogType,
  FootfallMessageDialogProps,
  FootfallTutorialDialogProps,
  MessageDialogProps,
  Optional,
  SelectOption,
  SelectOptionDialogProps,
  TutorialDialogProps,
} from './dialogProps';

/**
 * Openers of the app's one dialog. A dialog never closes by itself: a callback that the caller leaves out hides it,
 * a callback that the caller passes runs alone and hides or replaces the dialog itself.
 */

const hide =
  (dispatch: AppDispatch): Callback =>
  () => {
    // Runs when the visitor presses, not when the dialog opens, so it hides whichever dialog is
    // open at that time.
    dispatch(DialogActions.hideDialog());
  };

export const hideDialog = (): StoreTask<void> => (dispatch) => {
  dispatch(DialogActions.hideDialog());
};

/**
 * Labels pass through as given, null included. The three callbacks are required in the stored
 * props, so each falls back by `??` separately: with only `onActionButtonPress` passed, the
 * secondary button and dismissal still hide the dialog.
 */
export const showMessageDialog =
  (
    title?: Optional<string>,
    description?: Optional<string>,
    actionButtonLabel?: Optional<string>,
    onActionButtonPress?: Optional<Callback>,
    secondaryButtonLabel?: Optional<string>,
    onSecondaryButtonPress?: Optional<Callback>,
    onDismiss?: Optional<Callback>,
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showMessageDialog({
        title,
        description,
        actionButtonLabel,
        secondaryButtonLabel,
        onActionButtonPress: onActionButtonPress ?? hide(dispatch),
        onSecondaryButtonPress: onSecondaryButtonPress ?? hide(dispatch),
        onDismiss: onDismiss ?? hide(dispatch),
      }),
    );
  };

/** Text keys that stand in for what the caller of an error dialog leaves out. */
interface ErrorTextKeys {
  title: string;
  description: string;
  button: string;
}

const genericErrorKeys: ErrorTextKeys = {
  title: 'generic_error_dialog_title_label',
  description: 'generic_error_dialog_description_label',
  button: 'generic_error_dialog_button',
};

/**
 * Shared by the error openers that accept their own texts. There is no secondary button among the
 * arguments.
 */
type ErrorDialogOpener = (
  title?: Optional<string>,
  description?: Optional<string>,
  actionButtonLabel?: Optional<string>,
  onActionButtonPress?: Optional<Callback>,
  onDismiss?: Optional<Callback>,
) => StoreTask<void>;

/**
 * Takes the keys first and the caller's arguments later, so one set of keys makes one reusable
 * opener. Texts are looked up when the task is dispatched, hence translations that arrive after
 * this module has loaded are still used.
 */
const errorDialogOpener =
  (keys: ErrorTextKeys): ErrorDialogOpener =>
  (title, description, actionButtonLabel, onActionButtonPress, onDismiss) =>
  (dispatch, getState) => {
    const state = getState();
    const shown = DialogSelectors.dialogProps(state) as Partial<MessageDialogProps> | undefined;
    // An error without callbacks is only information and gives way to the dialog that already
    // explains the failure. With either callback it opens all the same, since the caller waits for
    // an answer that would otherwise never come.
    if (shown?.explainsErrors && !onActionButtonPress && !onDismiss) return;
    dispatch(
      showMessageDialog(
        title ?? getText(state, keys.title),
        description ?? getText(state, keys.description),
        actionButtonLabel ?? getText(state, keys.button),
        onActionButtonPress,
        null,
        null,
        onDismiss,
      ),
    );
  };

/** The session has ended in the middle of a call, whose own error follows. */
export const showForcedSignInDialog =
  (onActionButtonPress: Callback): StoreTask<void> =>
  (dispatch, getState) => {
    // Read once, so the three texts come from the same state.
    const state = getState();
    // Dispatches the action itself because `showMessageDialog` has no argument for
    // `explainsErrors`. The action callback is required and runs alone, so it has to hide or
    // replace the dialog; dismissing only hides it.
    dispatch(
      DialogActions.showMessageDialog({
        title: getText(state, 'force_user_login_dialog_title'),
        description: getText(state, 'force_user_login_dialog_description'),
        actionButtonLabel: getText(state, 'force_user_login_dialog_button_label'),
        onActionButtonPress,
        onSecondaryButtonPress: hide(dispatch),
        onDismiss: hide(dispatch),
        explainsErrors: true,
      } satisfies MessageDialogProps),
    );
  };

export const showErrorDialog = errorDialogOpener(genericErrorKeys);

export const showErrorCoolOffPeriodDialog = errorDialogOpener({
  title: 'cool_off_period_error_dialog_title_label',
  description: 'cool_off_period_error_dialog_description_label',
  button: 'cool_off_period_error_dialog_button_label',
});

/**
 * For errors whose texts the caller cannot choose: the three nulls make `errorDialogOpener` take
 * every text from the keys. Only the callbacks remain as arguments, and leaving out both lets an
 * explaining dialog stay in place.
 */
const fixedErrorDialog =
  (keys: ErrorTextKeys) =>
  (onActionButtonPress?: Optional<Callback>, onDismiss?: Optional<Callback>): StoreTask<void> =>
    errorDialogOpener(keys)(null, null, null, onActionButtonPress, onDismiss);

export const showGenericErrorDialog = fixedErrorDialog(genericErrorKeys);

export const showRequiredCameraPermissionDialog = fixedErrorDialog({
  title: 'required_camera_permission_dialog_title_label',
  description: 'required_camera_permission_dialog_description_label',
  button: 'required_camera_permission_dialog_button',
});

export const showRequiredStoragePermissionDialog = fixedErrorDialog({
  title: 'required_storage_permission_dialog_title_label',
  description: 'required_storage_permission_dialog_description_label',
  button: 'required_storage_permission_dialog_button',
});

/**
 * Borrows the generic title and button and changes only the description; the spread has to come
 * first, or the generic description would win. It passes no callbacks, so its button hides it and
 * it yields to a dialog with `explainsErrors`.
 */
export const showNoInternetDialog = (): StoreTask<void> =>
  errorDialogOpener({
    ...genericErrorKeys,
    description: 'no_internet_dialog_description_label',
  })();

/**
 * What a caller passes: the stored props, except that `onDismiss` may be left out. `Option` keeps
 * the caller's own row type, so `onOptionPress` gets back its extra fields.
 */
export interface SelectOptionDialogRequest<Option extends SelectOption> extends Omit<
  SelectOptionDialogProps<Option>,
  'onDismiss'
> {
  onDismiss?: Optional<Callback>;
}

export const showSelectOptionDialog =
  <Option extends SelectOption>({
    title,
    options,
    showSearch,
    onOptionPress,
    selectedOption,
    onDismiss,
  }: SelectOptionDialogRequest<Option>): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showSelectOptionDialog({
        title,
        options,
        showSearch,
        // The caller hears of the choice first, while the dialog is still open, and the hiding
        // follows by itself. A callback that opens another dialog straight away would therefore
        // see that one hidden too, as there is only one dialog; it has to open it later.
        onOptionPress: (option: Option, index: number) => {
          onOptionPress(option, index);
          dispatch(DialogActions.hideDialog());
        },
        selectedOption,
        onDismiss: onDismiss ?? hide(dispatch),
      }),
    );
  };

/**
 * Dismissal hides the dialog in every case, as callers cannot pass their own.
 * `onActionButtonPress` is stored as given, so without one the props hold no action and no default
 * takes its place.
 */
export const showKuporaDealsApplyCouponDialog =
  (
    title?: Optional<string>,
    description?: Optional<string>,
    showOptionButtons?: Optional<boolean>,
    onActionButtonPress?: ApplyCouponDialogProps['onActionButtonPress'],
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showApplyCouponDialog({
        title,
        description,
        showOptionButtons,
        onActionButtonPress,
        onDismiss: hide(dispatch),
      }),
    );
  };

/**
 * Neither callback gets the `hide` default here: one that is left out is stored as undefined,
 * which the props allow. Nine positional arguments, many of them texts, make their order easy to
 * mix up without a type error.
 */
export const showTutorialDialog =
  (
    icon?: TutorialDialogProps['icon'],
    iconColor?: Optional<string>,
    iconContainerColors?: TutorialDialogProps['iconContainerColors'],
    title?: Optional<string>,
    description?: Optional<string>,
    buttonLabel?: Optional<string>,
    buttonColor?: Optional<string>,
    onButtonPress?: Optional<Callback>,
    onDismiss?: Optional<Callback>,
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showTutorialDialog({
        icon,
        iconColor,
        iconContainerColors,
        title,
        description,
        buttonLabel,
        buttonColor,
        onButtonPress,
        onDismiss,
      }),
    );
  };

/**
 * `type` is required and has no fallback, unlike the labels. The secondary label is set to
 * undefined explicitly, which is the only value its props type permits.
 */
export const showFootfallMessageDialog =
  (
    title: Optional<string>,
    description: Optional<string>,
    type: FootfallDialogType,
    actionButtonLabel?: Optional<string>,
    onActionButtonPress?: Optional<Callback>,
    onDismiss?: Optional<Callback>,
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showFootfallMessageDialog({
        title,
        description,
        type,
        actionButtonLabel,
        secondaryButtonLabel: undefined,
        onActionButtonPress: onActionButtonPress ?? hide(dispatch),
        onDismiss: onDismiss ?? hide(dispatch),
      } satisfies FootfallMessageDialogProps),
    );
  };

/**
 * Takes the callback as `onActionButtonPress` but stores it as `onButtonPress`, the name in the
 * props. As with the other tutorial dialog, missing callbacks stay unset.
 */
export const showFootfallTutorialDialog =
  ({
    onActionButtonPress,
    onDismiss,
  }: {
    onActionButtonPress?: Optional<Callback>;
    onDismiss?: Optional<Callback>;
  }): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showFootfallTutorialDialog({
        onButtonPress: onActionButtonPress,
        onDismiss,
      } satisfies FootfallTutorialDialogProps),
    );
  };

/**
 * The caller's callback receives the entered code and has to close the dialog, so it can stay open
 * while the code is being checked. The `hide` fallback ignores the code.
 */
export const showConfirmSMSPinDialog =
  (
    title: Optional<string>,
    description: Optional<string>,
    actionButtonLabel: Optional<string>,
    pinLength: number,
    onActionButtonPress?: Optional<(pin: string) => void>,
    onDismiss?: Optional<Callback>,
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showConfirmSMSPinDialog({
        title,
        description,
        actionButtonLabel,
        pinLength,
        secondaryButtonLabel: undefined,
        onSecondaryButtonPress: undefined,
        onActionButtonPress: onActionButtonPress ?? hide(dispatch),
        onDismiss: onDismiss ?? hide(dispatch),
      }),
    );
  };

export const showWebViewDialog =
  (url: string, headerImageUrl?: Optional<string>, onDismiss?: Optional<Callback>): StoreTask<void> =>
  (dispatch) => {
    dispatch(DialogActions.showWebViewDialog({ url, headerImageUrl, onDismiss: onDismiss ?? hide(dispatch) }));
  };

/**
 * Choosing a picture does not hide the dialog here, in contrast to choosing an option:
 * `onMediaSelected` is stored unwrapped and has to do it.
 */
export const showMediaPickerDialog =
  (onMediaSelected: (uri: string) => void, onDismiss?: Optional<Callback>): StoreTask<void> =>
  (dispatch) => {
    dispatch(DialogActions.showMediaPickerDialog({ onMediaSelected, onDismiss: onDismiss ?? hide(dispatch) }));
  };

/**
 * Deletes nothing itself. The deletion belongs in `onActionButtonPress`; without it the action
 * button merely hides the dialog.
 */
export const showDeleteAccountDialog =
  (
    title?: Optional<string>,
    description?: Optional<string>,
    actionButtonLabel?: Optional<string>,
    onActionButtonPress?: Optional<Callback>,
    onDismiss?: Optional<Callback>,
  ): StoreTask<void> =>
  (dispatch) => {
    dispatch(
      DialogActions.showDeleteAccountDialog({
        title,
        description,
        actionButtonLabel,
        onActionButtonPress: onActionButtonPress ?? hide(dispatch),
        onDismiss: onDismiss ?? hide(dispatch),
      }),
    );
  };
