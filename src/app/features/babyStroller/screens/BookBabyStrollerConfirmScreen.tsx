/*
 * Offers a round button and an outlined one below it, both of which run the same unlock step. That
 * step passes through the network check, then sends the lock, phone and PIN from the route to
 * confirmPin under the loading state. A usable answer puts the lock and its trip into the store
 * before the success screen opens; any other goes to showUnlockFailure, and no success screen
 * follows.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateBookBabyStrollerSuccess } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showUnlockFailure } from '@/notices/showUnlockFailure';
import { underLoading } from '@/notices/underLoading';
import { useText } from '@/services/useText';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { useAppDispatch } from '@/store/hooks';

import { automatedLocksService } from '../services/automatedLocksService';

/** Opens the lock by a press on a large round button: the full-screen form of the panel's swipe. */
const BookBabyStrollerConfirmScreen = () => {
  const { lockId, phone, pin } = useScreenParams<'BookBabyStrollerConfirm'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  // The bottom inset is added to the lower button's margin to keep it clear of the system's own
  // bar: an inset of 34 gives 34 plus gaps.normal.
  const { bottom } = useSafeAreaInsets();

  const openLock = async () => {
    const answer = await dispatch(underLoading(() => automatedLocksService.confirmPin(lockId, phone, pin)));
    // A success without data ends here as a failure too, because the trip id below is read from
    // it.
    if (!answer.isSuccessful || !answer.data) {
      dispatch(showUnlockFailure(answer));
      return;
    }
    // The trip id comes with this answer, and getState needs it next to the lock id to ask about
    // this borrowing, so the two are stored as a pair.
    dispatch(AutomatedLocksActions.addBabyStroller({ lockId, tripId: answer.data.tripId }));
    navigateBookBabyStrollerSuccess();
  };

  // The request is only handed over here, and checkNetworkConnection decides whether it runs.
  const unlock = () => dispatch(checkNetworkConnection(() => void openLock()));

  // The square around the round button asks for the full window width on both sides, 390 by 390 in
  // a window 390 wide; flexShrink lets it lose height where the texts and the lower button need
  // the room. The picture is laid out absolutely, so it fills the square without pushing the
  // button out of the centre.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.gray100} barStyle="light-content" />
      <HeaderBar backIconTintColor={Colors.white1} backgroundColor={Colors.transparent} style={styles.header} />
      <View style={styles.texts}>
        <AppText style={styles.title}>{text('book_baby_stroller_confirm_screen_title_label')}</AppText>
        <AppText style={styles.description}>{text('book_baby_stroller_confirm_screen_description_label')}</AppText>
      </View>
      <View style={[styles.gate, { width, height: width }]}>
        <AppImage source={Images.imgGateBackground} style={StyleSheet.absoluteFill} />
        <PressArea
          accessibilityLabel={text('quva_booking_result_screen_dismiss_button')}
          onPress={unlock}
          style={[styles.circle, styles.outer]}
        >
          <View style={[styles.circle, styles.middle]}>
            <View style={[styles.circle, styles.inner]}>
              <AppImage source={Images.icBabyStroller} style={styles.icon} tintColor={Colors.gray100} />
            </View>
          </View>
        </PressArea>
      </View>
      <MainButton
        label={text('quva_booking_result_screen_dismiss_button')}
        look="outlined"
        onPress={unlock}
        style={[styles.button, { marginBottom: bottom + gaps.normal }]}
      />
    </View>
  );
};

/**
 * Each circle has a radius of half its side and is 28 smaller than the one around it: 158, 130,
 * 102. As they are centred, a ring 14 wide stays visible between one edge and the next.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.gray100 },
  header: { borderBottomWidth: 0 },
  texts: { paddingHorizontal: SIDE_MARGIN, gap: gaps.tight },
  title: { ...textStyles.heading, color: Colors.white1, textAlign: 'center' },
  description: { ...textStyles.lead, color: Colors.gray20, textAlign: 'center' },
  gate: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  outer: { width: 158, height: 158, borderRadius: 79, backgroundColor: Colors.white1_20Pct },
  middle: { width: 130, height: 130, borderRadius: 65, backgroundColor: Colors.white1_33Pct },
  inner: { width: 102, height: 102, borderRadius: 51, backgroundColor: Colors.yellow50 },
  icon: { width: 48, height: 48 },
  button: { marginHorizontal: SIDE_MARGIN },
});

export default BookBabyStrollerConfirmScreen;
