import { AuthFlowResultType } from '@/constants/authFlowTypes';
import type { QUVAUnitDays } from '@/features/booking/services/quvaRecords';
import type { NavigationCallbackParams } from '@/navigation/navigationCallback';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

/** What a feature wants back when its flow ends. */
export interface AuthFlowExtraData {
  email?: string;
  quvaConfigType?: QUVAConfigType;
  /** True when absent. */
  bookNow?: boolean;
  data?: Partial<ShoppingService>;
  /** The unit that was chosen before the sign-in, with its free and its bookable days. */
  unit?: QUVAUnit;
  unitsFreeDays?: QUVAUnitDays[];
  unitsAllDays?: QUVAUnitDays[];
}

export const getExtraData = (params?: NavigationCallbackParams): AuthFlowExtraData => params?.extraData ?? {};

/** The flow's end after a sign-in that resumes a booking: who signed in, and what was to be booked. */
export const afterBookingSignIn = (
  params: NavigationCallbackParams | undefined,
  email: string,
): NavigationCallbackParams => {
  const { quvaConfigType, data, unit, unitsFreeDays, unitsAllDays } = getExtraData(params);
  return {
    ...params,
    flowResultType: AuthFlowResultType.LOGIN,
    extraData: { email, quvaConfigType, data, unit, unitsFreeDays, unitsAllDays },
  };
};

/** The flow's record on its way through the sign-up: whose account it is, and that a sign-up confirms it. */
export const afterSignUp = (params: NavigationCallbackParams | undefined, email: string): NavigationCallbackParams => ({
  ...params,
  flowResultType: AuthFlowResultType.SIGN_UP_CONFIRMATION,
  extraData: { ...getExtraData(params), email },
});
