import type { StoreTask } from '@/store/appStore';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { smartParkingService } from '../services/smartParkingService';
import { getParkingServiceId } from './fetchParkingData';

interface SessionState {
  /** False when the back end could not be asked. */
  isSuccessful: boolean;
  /** Absent when it knows no such session. */
  state?: ParkingSession['state'];
}

/** Asks how a session stands by now; the store may not know yet. */
export const readSessionState =
  (sessionId?: string): StoreTask<Promise<SessionState>> =>
  async (_dispatch, getState) => {
    const visitorId = QUVASelectors.visitor(getState())?.uuid ?? '';
    const serviceId = getParkingServiceId(getState());
    const { isSuccessful, data } = await smartParkingService.getParkingSessions({ serviceId, visitorId });
    if (!isSuccessful || !visitorId) return { isSuccessful: false };
    return { isSuccessful, state: data?.find(({ uuid }) => uuid === sessionId)?.state };
  };
