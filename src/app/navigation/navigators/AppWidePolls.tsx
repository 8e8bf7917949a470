import { useFetchBookedBabyStrollersState } from '@/features/babyStroller/useFetchBookedBabyStrollersState';
import { useFetchQUVAVisitorReservations } from '@/features/reservations/useFetchQUVAVisitorReservations';
import { useNewDay } from '@/features/shopping/info/useNewDay';
import { useUpdateShoppingStatusTimer } from '@/features/shopping/info/useUpdateShoppingStatusTimer';
import { getAndFetchExtraAppData } from '@/startup/getAndFetchExtraAppData';
import { useAppDispatch } from '@/store/hooks';

const ShoppingStatusTimer = () => {
  useUpdateShoppingStatusTimer();
  return null;
};

const ReservationsPoll = () => {
  useFetchQUVAVisitorReservations();
  return null;
};

const BorrowedStrollersPoll = () => {
  useFetchBookedBabyStrollersState();
  return null;
};

const NewDay = () => {
  const dispatch = useAppDispatch();
  useNewDay(() => dispatch(getAndFetchExtraAppData()));
  return null;
};

/**
 * What is asked again and again for as long as the screens are shown. Each poll has a component of its own, so that a
 * change of what it follows draws nothing else.
 */
export const AppWidePolls = () => (
  <>
    <ShoppingStatusTimer />
    <ReservationsPoll />
    <BorrowedStrollersPoll />
    <NewDay />
  </>
);
