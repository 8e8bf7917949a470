/*
 * Shows the hours and minutes since an ongoing parking session began, and draws nothing if there
 * is none. The session is looked up in the store, the elapsed time is worked out again as the
 * clock moves on, and a press hands the session to the store before it opens the screen for it.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { isOngoing } from '@/features/smartParking/services/paymentMethods';
import { getElapsed } from '@/features/smartParking/services/parkingClock';
import { navigateSmartParkingActiveParking } from '@/navigation/navigate';
import { useNow } from '@/services/useNow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

/** How long the visitor's car has been parked; leads to the running session. */
export const OngoingParkingPill = () => {
  const dispatch = useAppDispatch();
  // Takes the first session that is ongoing; a list that is not there yet counts as no session.
  const session = useAppSelector(SmartParkingSelectors.parkingSession)?.find(isOngoing);
  // Must stay above the early return, since hooks have to run at each render, with or without a
  // session.
  const now = useNow(1000);
  if (!session) return null;

  // One hour and five minutes reads "1h05": only the minutes are padded to two digits.
  const { hours, minutes } = getElapsed(session, now);
  const openSession = () => {
    // The navigation carries no parameters, so the session has to be in the store before the
    // screen opens.
    dispatch(QUVAActions.setOngoingParking(session));
    navigateSmartParkingActiveParking({});
  };

  return (
    <PressArea onPress={openSession} style={styles.pill}>
      <AppText style={styles.time}>{`${hours}h${String(minutes).padStart(2, '0')}`}</AppText>
      <AppImage source={Images.icCar} style={styles.icon} tintColor={Colors.gray0} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  pill: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.gray100,
  },
  time: { ...textStyles.name, color: Colors.gray0 },
  icon: { width: 24, height: 24 },
});
