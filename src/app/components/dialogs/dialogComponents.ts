import type { LoadComponent } from '@/components/loading/LateComponent';
import { Dialogs } from '@/store/dialog/dialogTypes';

/**
 * The component of each kind of dialog, loaded when it is first shown. Only the message dialog comes with the app: it
 * must be able to tell that there is no network. A kind without a row shows nothing; its feature adds it.
 */
export const dialogComponents: Partial<Record<Dialogs, LoadComponent>> = {
  [Dialogs.SELECT_OPTION]: async () => (await import('./SelectOptionDialog')).SelectOptionDialog,
  [Dialogs.TUTORIAL]: async () => (await import('./TutorialDialog')).TutorialDialog,
  [Dialogs.CONFIRM_SMS_PIN]: async () => (await import('./ConfirmSMSPinDialog')).ConfirmSMSPinDialog,
  [Dialogs.WEB_VIEW]: async () => (await import('./WebViewDialog')).WebViewDialog,
  [Dialogs.MEDIA_PICKER]: async () => (await import('./MediaPickerDialog')).MediaPickerDialog,
  [Dialogs.QUVA_TUTORIAL]: async () => (await import('./QUVATutorialDialog')).QUVATutorialDialog,
  [Dialogs.DELETE_ACCOUNT]: async () => (await import('./DeleteAccountDialog')).DeleteAccountDialog,
};
