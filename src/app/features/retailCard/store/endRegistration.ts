import { navigateSmartParkingRegisterDataSuccess } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';

/** Back to the registration for parking that has led here. False when none has: then the caller leads on. */
export const endRegistration = (
  { licensePlate, paymentMethod }: ParamsOf<'RovantaAssociateCard'>,
  rovantaCard: boolean,
): boolean => {
  if (!licensePlate || !paymentMethod) return false;
  navigateSmartParkingRegisterDataSuccess({ licensePlate, paymentMethod, rovantaCard });
  return true;
};
