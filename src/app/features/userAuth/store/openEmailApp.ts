import { showGenericErrorDialog } from '@/notices/dialogs';
import { emailApp } from '@/platform/emailApp';
import type { StoreTask } from '@/store/appStore';

/** Leads the visitor to the mail that was just sent. */
export const openEmailApp = (): StoreTask<Promise<void>> => async (dispatch) => {
  try {
    await emailApp.openInbox();
  } catch {
    dispatch(showGenericErrorDialog());
  }
};
