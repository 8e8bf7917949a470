import { isSameId } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import { AutomatedLocksActions, AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import type { BabyStrollerTrip } from '@/store/automatedLocks/strollerRecords';
import type { QUVAInvoiceData, QUVAVisitor } from '@/store/quva/bookingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { secureEntry } from '@/store/storage/secureEntry';
import { SecureKey } from '@/store/storage/secureKeys';
import { inOrder } from '@/store/storage/storageQueue';

/** What a sign-out removes from the device and no back end can give back. */
interface VisitorDataAside {
  accountId: string;
  babyStrollers: BabyStrollerTrip[] | null;
  invoiceData: QUVAInvoiceData | null;
  lastBookingVisitor: QUVAVisitor | null;
}

const ENTRY = SecureKey.VISITOR_DATA_ASIDE;

const takeAside = () =>
  inOrder(ENTRY, async () => {
    const text = await secureEntry.read(ENTRY);
    if (text === null) return null;
    await secureEntry.remove(ENTRY);
    return JSON.parse(text) as VisitorDataAside | null;
  }).catch(() => null);

/**
 * A session that ends by itself signs the visitor out, with a stroller perhaps still in their hands. What the device
 * knows of this waits in the secure storage until somebody signs in, also over a restart of the app.
 */
export const setVisitorDataAside = async (accountId: string): Promise<void> => {
  const [babyStrollers, invoiceData, lastBookingVisitor] = await Promise.all([
    LocalStorage.getBabyStrollerTrips(),
    LocalStorage.getQUVAInvoiceData(),
    LocalStorage.getQUVALastBookingVisitorData(),
  ]);
  if (!babyStrollers?.length && !invoiceData && !lastBookingVisitor) return;
  const aside: VisitorDataAside = { accountId, babyStrollers, invoiceData, lastBookingVisitor };
  await inOrder(ENTRY, () => secureEntry.write(ENTRY, JSON.stringify(aside))).catch(() => false);
};

/** For an account that is gone: nobody signs in to it any more. */
export const removeVisitorDataAside = async (): Promise<void> => {
  await inOrder(ENTRY, () => secureEntry.remove(ENTRY)).catch(() => false);
};

/** Gives the data back to the account that it belongs to; for any other account it is gone. */
export const putVisitorDataBack =
  (accountId: string): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const aside = await takeAside();
    if (!aside || !isSameId(aside.accountId, accountId)) return;
    const { babyStrollers, invoiceData, lastBookingVisitor } = aside;
    if (babyStrollers?.length) {
      const borrowedSince = AutomatedLocksSelectors.babyStrollers(getState());
      dispatch(AutomatedLocksActions.setBabyStrollers([...babyStrollers, ...borrowedSince]));
    }
    if (invoiceData) void LocalStorage.storeQUVAInvoiceData(invoiceData);
    if (lastBookingVisitor) void LocalStorage.storeQUVALastBookingVisitorData(lastBookingVisitor);
  };
