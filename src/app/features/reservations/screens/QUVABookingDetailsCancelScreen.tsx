/*
 * Puts a booking's info on a dark, scrolling screen with a header, in the `cancel` mode of
 * `QUVABookingDetailsInfo`. The booking, its kind and the navigation callback arrive as route
 * parameters and are handed on to `cancelBooking` when the info calls `navigateCancel`. A
 * rejection ends in the generic error dialog; on success the screen itself does nothing more.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors } from '@/constants/Colors';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';

import { QUVABookingDetailsInfo } from '../components/QUVABookingDetailsInfo';
import { getZoneTextKey, isOlderConsultation } from '../services/serviceTexts';
import { cancelBooking } from '../store/cancelBooking';

/**
 * Older consultations have a key built from the kind in lower case: a kind `ABC` would give
 * `quva_abc_booking_details_cancel_screen_header_bar`. The result may be undefined, and the header
 * then gets no title.
 */
const getTitleKey = (kind?: QUVAConfigType): string | undefined =>
  isOlderConsultation(kind)
    ? `quva_${kind?.toLowerCase()}_booking_details_cancel_screen_header_bar`
    : getZoneTextKey(kind, 'details_cancel_screen_header_bar');

/** Shows a booking as a ticket that can be given up at once. */
const QUVABookingDetailsCancelScreen = () => {
  const params = useScreenParams<'QUVABookingDetailsCancel'>();
  const { quvaConfigType, booking, navigationCallbackKey, navigationCallbackParams } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const titleKey = getTitleKey(quvaConfigType);

  // The rejection is caught here because the caller discards the promise with `void`; otherwise a
  // failed cancellation would go unhandled and the visitor would see nothing.
  const cancel = () =>
    dispatch(cancelBooking({ navigationCallbackKey, navigationCallbackParams, quvaConfigType, booking })).catch(() =>
      dispatch(showGenericErrorDialog()),
    );

  // The booking's uuid serves as `key`, so another booking mounts the info afresh instead of
  // inheriting local state from the one before.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.gray100} barStyle="light-content" />
      <HeaderBar
        backgroundColor={Colors.transparent}
        backIconTintColor={Colors.white1}
        title={titleKey && text(titleKey)}
        titleColor={Colors.white1}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <QUVABookingDetailsInfo
          booking={booking}
          key={booking.uuid}
          navigateCancel={() => void cancel()}
          quvaConfigType={quvaConfigType}
          type="cancel"
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.gray100 },
  content: { paddingTop: 20, paddingBottom: 32 },
});

export default QUVABookingDetailsCancelScreen;
