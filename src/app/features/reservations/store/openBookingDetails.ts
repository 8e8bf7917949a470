import { navigateQUVABookingDetails } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { fetchBooking } from './fetchBooking';

/** Opens a booking as it stands now. When that cannot be had, the visitor stays where they are. */
export const openBookingDetails =
  (quvaConfigType: QUVAConfigType, booking: QUVABooking): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const fresh = await dispatch(underLoading(fetchBooking(quvaConfigType, booking)));
    if (fresh) navigateQUVABookingDetails({ ...returnHere(), quvaConfigType, ...fresh });
  };
