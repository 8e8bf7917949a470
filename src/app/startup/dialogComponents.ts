/*
 * Ties each dialog to a function that loads its component, for `AppNotices` to hand to
 * `AppDialog`. The import runs when the function is called, and the named export is picked from
 * the module it gives. As the table is `Partial`, a dialog without a row passes the type check.
 */
import type { LoadComponent } from '@/components/loading/LateComponent';
import { Dialogs } from '@/store/dialog/dialogTypes';

/**
 * The dialogs; a feature adds its own here. Only the message dialog comes with the app: it must be able to tell that
 * there is no network.
 */
export const dialogComponents: Partial<Record<Dialogs, LoadComponent>> = {
  [Dialogs.SELECT_OPTION]: async () => (await import('@/components/dialogs/SelectOptionDialog')).SelectOptionDialog,
  [Dialogs.TUTORIAL]: async () => (await import('@/components/dialogs/TutorialDialog')).TutorialDialog,
  [Dialogs.CONFIRM_SMS_PIN]: async () => (await import('@/components/dialogs/ConfirmSMSPinDialog')).ConfirmSMSPinDialog,
  [Dialogs.WEB_VIEW]: async () => (await import('@/components/dialogs/WebViewDialog')).WebViewDialog,
  [Dialogs.MEDIA_PICKER]: async () => (await import('@/components/dialogs/MediaPickerDialog')).MediaPickerDialog,
  [Dialogs.QUVA_TUTORIAL]: async () => (await import('@/components/dialogs/QUVATutorialDialog')).QUVATutorialDialog,
  // A dialog of a feature stays in that feature's folder; reaching it by a late import keeps the
  // feature's code out of what this table loads at once.
  [Dialogs.FOOTFALL_MESSAGE]: async () =>
    (await import('@/features/footfall/components/FootfallMessageDialog')).FootfallMessageDialog,
  [Dialogs.FOOTFALL_TUTORIAL]: async () =>
    (await import('@/features/footfall/components/FootfallTutorialDialog')).FootfallTutorialDialog,
  [Dialogs.APPLY_COUPON]: async () =>
    (await import('@/features/deals/components/KuporaDealsApplyCouponDialog')).KuporaDealsApplyCouponDialog,
  [Dialogs.DELETE_ACCOUNT]: async () => (await import('@/components/dialogs/DeleteAccountDialog')).DeleteAccountDialog,
};
