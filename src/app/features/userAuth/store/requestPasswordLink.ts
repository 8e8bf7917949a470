import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';

import { generateForgotUserPasswordDeeplinkURL } from '../services/emailLinks';
import { userService } from '../services/userService';

/** Has a link mailed with which a new password can be set. What comes of it stays unsaid on purpose. */
export const requestPasswordLink =
  (email: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const link = dispatch(generateForgotUserPasswordDeeplinkURL({ email }));
    await dispatch(underLoading(userService.forgotPassword(email, link)));
  };
