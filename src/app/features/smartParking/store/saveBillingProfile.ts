import { showGenericErrorDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import type { ProfileType } from '@/store/quva/paymentTypes';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import type { BillingForm } from '../services/billingForm';
import { toProfileChanges } from '../services/billingForm';
import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorBillingData } from './fetchParkingData';
import { findVisitor } from './findVisitor';

/** Keeps who gets the visitor's invoices, and makes it the usual receiver when asked. Tells whether it is kept. */
export const saveBillingProfile =
  (form: BillingForm, type: `${ProfileType}`): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const visitorId = (await dispatch(findVisitor()))?.uuid;
    const stored = SmartParkingSelectors.billingData(getState())?.find(({ profileType }) => profileType === type);
    const data = toProfileChanges(form, type);
    const saved =
      visitorId &&
      (await (stored
        ? smartParkingService.editVisitorBillingProfiles({ visitorId, uuid: stored.uuid ?? '', data })
        : smartParkingService.createVisitorBillingProfiles({ visitorId, data })));
    if (!saved || !saved.isSuccessful) {
      // They may be kept although the answer was lost: the next try is then an edit, not a second profile.
      await dispatch(fetchVisitorBillingData());
      dispatch(showGenericErrorDialog());
      return false;
    }
    const uuid = stored ? stored.uuid : saved.data?.uuid;
    if (form.isDefault && !stored?.default && uuid) {
      await smartParkingService.makeDefaultVisitorBillingProfile({ visitorId, uuid });
    }
    await dispatch(fetchVisitorBillingData());
    return true;
  };
