import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';

import { automatedLocksAPI, type LockEnvelope } from './automatedLocksAPI';

/** The lock of a borrowed pushchair: closed again, the pushchair is back. */
export enum AutomatedLockState {
  OPEN = 'OPEN',
  CLOSED = 'CLOSED',
}

/** Fails for a code that belongs to no lock. */
const mapDecodeQRCodeResponse = ({ tag }: { tag?: string }) => {
  if (!tag) throw new Error('The code belongs to no lock.');
  return { lockId: tag };
};
const mapRequestUnlockResponse = ({ pin }: { pin?: string }) => ({ pin });
const mapConfirmPinResponse = ({ trip_id: tripId }: { trip_id: string }) => ({ tripId });

const openStates: unknown[] = ['r', 'o'];

/** Whatever is not clearly open ends the borrowing. */
export const mapGetStateResponse = (body?: LockEnvelope<{ state?: string }>): { state: AutomatedLockState } => ({
  state:
    body?.error_code === 0 && openStates.includes(body.data?.state)
      ? AutomatedLockState.OPEN
      : AutomatedLockState.CLOSED,
});

/** The locks' back end in the app's own records. No call throws. */
export const automatedLocksService = {
  decodeQRCode: (qrcode: string) => mapData(automatedLocksAPI.decodeQRCode(qrcode), mapDecodeQRCodeResponse),
  requestUnlock: (lockId: string, phone: string) =>
    mapData(automatedLocksAPI.requestUnlock(lockId, phone), mapRequestUnlockResponse),
  checkPin: async (lockId: string, phone: string, pin: string): Promise<APIResponse<boolean>> => {
    const result = await automatedLocksAPI.checkPin(lockId, phone, pin);
    return { ...result, data: result.isSuccessful };
  },
  confirmPin: (lockId: string, phone: string, pin: string) =>
    mapData(automatedLocksAPI.confirmPin(lockId, phone, pin), mapConfirmPinResponse),
  /** Without a state when the back end could not be asked: then nobody knows, and the pushchair counts as borrowed. */
  getState: async (lockId: string, tripId: string): Promise<APIResponse<{ state?: AutomatedLockState }>> => {
    const { isSuccessful, data } = await automatedLocksAPI.getState(lockId, tripId);
    return { isSuccessful: true, data: isSuccessful ? mapGetStateResponse(data) : { state: undefined } };
  },
};
