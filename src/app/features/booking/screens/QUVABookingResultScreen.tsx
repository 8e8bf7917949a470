/*
 * Turns the reason in the route's parameters into a picture, texts and buttons. useResult picks
 * the texts and the main action; the store tasks above it do the work behind a press, each
 * fetching the booking or its payment anew, since the parameters carry no more than an id. After a
 * confirmation or a cancellation the visitor's bookings are loaded again on opening. The kind of
 * service changes colours and pictures, and decides whether the calendar is offered.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import {
  navigateMain,
  navigateQUVABookingDetails,
  navigateQUVABookingHistory,
  navigateQUVABookingResult,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { returnHere } from '@/navigation/returnHere';
import type { ParamsOf } from '@/navigation/routeParams';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { startAnew } from '../components/startAnew';
import { useCalendarEntry } from '../components/useCalendarEntry';
import { quvaService } from '../services/quvaService';
import { getServiceKind } from '../services/serviceKinds';
import { canExtendQUVABooking } from '../store/canExtendQUVABooking';
import { fetchQUVAVisitorReservations } from '../store/fetchQUVAVisitorReservations';
import { readBookingPayment } from '../store/readBookingPayment';

/** The booking as it stands now; nothing, and the usual dialog, when it cannot be had. */
const fetchBooking =
  (bookingId = ''): StoreTask<Promise<QUVABooking | undefined>> =>
  async (dispatch) => {
    // Both a failed request and a successful one without data end in the dialog, so callers need
    // only test for undefined and must not show an error of their own.
    const { isSuccessful, data } = await dispatch(underLoading(() => quvaService.fetchBookingDetails(bookingId)));
    if (isSuccessful && data) return data;
    dispatch(showGenericErrorDialog());
    return undefined;
  };

const seeBooking =
  (params: ParamsOf<'QUVABookingResult'>): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { navigationCallbackKey, navigationCallbackParams, quvaConfigType, bookingId } = params;
    // Remembered before the requests: by the time they are answered another route may be the
    // current one, and the result is the one to close.
    const result = navigationService.getCurrentRoute()?.key;
    const booking = await dispatch(fetchBooking(bookingId));
    // The dialog has been shown by fetchBooking; the result stays open for another press.
    if (!booking) return;
    // Without a kind of service nothing is asked and the answer is false.
    const canExtendBooking =
      quvaConfigType !== undefined && (await dispatch(underLoading(canExtendQUVABooking(quvaConfigType, booking))));
    // Left below the details, it would be gone back to with the result of an extension, which closes them.
    navigationService.close(result);
    navigateQUVABookingDetails({
      navigationCallbackKey,
      navigationCallbackParams,
      quvaConfigType,
      booking,
      canExtendBooking,
      fromBooking: true,
    });
  };

/**
 * Back to where the booking was chosen, unless it was paid after all: a payment may come through after its time, and
 * another try would be charged as well.
 */
const tryAgain =
  (params: ParamsOf<'QUVABookingResult'>): StoreTask<Promise<void>> =>
  async (dispatch) => {
    // The payment is read at the moment of the press, as the error on the screen may be outdated
    // by then.
    const { state } = await dispatch(underLoading(() => readBookingPayment(params.bookingId)));
    // Paid after all: the same parameters go along, so the confirmation still knows the booking
    // and the way back. When the state is unknown the screen stays, and another press asks again.
    // Only a state that is neither of the two leads back to choosing.
    if (state === 'paid') navigateQUVABookingResult({ ...params, type: 'success', reason: 'booking_confirmed' });
    else if (state === 'unknown') dispatch(showGenericErrorDialog());
    else dispatch(executeCallback(params.navigationCallbackKey, params.navigationCallbackParams));
  };

/** Loads the visitor's bookings anew; nobody waits for it. */
const refreshReservations = (): StoreTask<void> => (dispatch, getState) => {
  // Without a visitor there is no uuid to ask for, and nothing happens.
  const visitor = QUVASelectors.visitor(getState());
  if (visitor) void dispatch(fetchQUVAVisitorReservations(visitor.uuid, LoadingTypes.FETCH_QUVA_HISTORY));
};

/**
 * Keeps the texts and the action of one reason together, so a new reason needs one more case here
 * and, where it should look different, a branch in renderPicture.
 */
const useResult = (params: ParamsOf<'QUVABookingResult'>) => {
  const { quvaConfigType, reason, bookingName } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const { confirmed, paymentError } = getServiceKind(quvaConfigType);
  // Some texts of a kind of service are optional; a missing key gives an empty text instead of a
  // lookup.
  const read = (key?: string) => (key ? text(key) : '');
  const goToMain = () => navigateMain(true);

  switch (reason) {
    // The name of the booking is put into the title; the press opens the details and closes this
    // screen.
    case 'booking_confirmed':
      return {
        title: fillPlaceholders(read(confirmed.titleKey), { bookingName }),
        description: read(confirmed.descriptionKey),
        label: text(confirmed.buttonKey),
        onPress: () => void dispatch(seeBooking(params)),
      };
    // One kind of service has its own label for the button; the way on is the main screen for all
    // of them.
    case 'booking_canceled':
      return {
        title: text('quva_meeting_pods_booking_result_screen_booking_canceled_description_1_label'),
        description: text('quva_meeting_pods_booking_result_screen_booking_canceled_description_2_label'),
        label: text(
          quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA
            ? 'quva_hospital_teddora_booking_result_screen_booking_canceled_button'
            : 'quva_booking_result_screen_dismiss_button',
        ),
        onPress: goToMain,
      };
    case 'booking_canceled_error':
      return {
        title: text('quva_booking_result_screen_booking_canceled_error_title'),
        description: text('quva_booking_result_screen_booking_canceled_error_description'),
        label: text('quva_booking_result_screen_try_again_button'),
        onPress: goToMain,
      };
    // paymentError may be missing for a kind of service, which then shows no title or description
    // here. The press goes through tryAgain, so it does not lead back before the payment was
    // looked up.
    case 'booking_payment_error':
      return {
        title: read(paymentError?.titleKey),
        description: read(paymentError?.descriptionKey),
        label: text('quva_booking_result_screen_try_again_button'),
        onPress: () => void dispatch(tryAgain(params)),
      };
    // The two texts of its own may be empty; the || then takes a general one, where ?? would keep
    // the empty text.
    case 'booking_unconfirmed':
      return {
        title: text('quva_booking_result_screen_unconfirmed_title') || text('generic_error_dialog_title_label'),
        description:
          text('quva_booking_result_screen_unconfirmed_description') ||
          text('quva_booking_previous_unpaid_booking_exists_error_dialog_description_label'),
        label: text('quva_booking_details_screen_all_bookings_label'),
        // The booking may turn up later, so the way on is the list of bookings and not another
        // try. returnHere() is passed along as the way back from it.
        onPress: () => navigateQUVABookingHistory({ ...returnHere(), quvaConfigType }),
      };
    // Without a known reason the screen still renders, with empty texts and a button that does
    // nothing.
    default:
      return { title: '', description: '', label: '', onPress: () => undefined };
  }
};

/** How a booking, its payment or its cancellation ended, and the ways on. */
const QUVABookingResultScreen = () => {
  const params = useScreenParams<'QUVABookingResult'>();
  const { quvaConfigType, reason, type, bookingId } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const { title, description, label, onPress } = useResult(params);
  const { addToCalendar, notice } = useCalendarEntry(quvaConfigType);

  // Only these two outcomes are known to have changed the visitor's bookings; for the others no
  // request is made.
  const refresh = useEffectEvent(() => {
    if (reason === 'booking_canceled' || reason === 'booking_confirmed') dispatch(refreshReservations());
  });
  // The empty list makes it run once per mount, however often the screen renders.
  useEffect(() => refresh(), []);

  // The calendar needs the booking itself, of which only the id is at hand. If it cannot be
  // fetched, the dialog has been shown and no entry is added.
  const saveInCalendar = async () => {
    const booking = await dispatch(fetchBooking(bookingId));
    if (booking) await addToCalendar(booking);
  };

  const isChristmas = quvaConfigType === QUVAConfigType.CHRISTMAS;
  const isTeddora = quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA;
  const isObru = quvaConfigType === QUVAConfigType.OBRU;
  const isConfirmed = reason === 'booking_confirmed';
  const isCanceled = reason === 'booking_canceled';
  // The bear, the background and the framed button belong to a confirmation alone; a cancellation
  // of the same kind keeps the plain look.
  const hasTeddoraLook = isTeddora && isConfirmed;
  // Where it is true, the calendar button takes the place of the dismiss button; the two are never
  // shown together.
  const hasCalendarOffer = isConfirmed && (isTeddora || isObru);
  const binColor = isChristmas || isTeddora || isObru ? Colors.christmasRed10 : Colors.gray100;
  // Wider than hasTeddoraLook: the main button is yellow after a cancellation too, and its content
  // turns brown with it.
  const isYellow = isTeddora && (isConfirmed || isCanceled);
  // The flags compare one and the same kind of service, so Christmas and yellow cannot both hold.
  const buttonColor = isChristmas ? Colors.christmasRed10 : isYellow ? Colors.yellow40 : Colors.gray100;
  const calendarColor = hasTeddoraLook ? Colors.brown50 : Colors.gray100;

  // The first match wins, so the order decides. A cancelled Christmas booking shows the bin and an
  // unconfirmed one the clock, while its other outcomes, a payment error included, show Santa
  // Claus. Only what is left looks at type: 'success' gives the check, anything else the error.
  const renderPicture = () => {
    if (isCanceled) return <AppImage source={Images.icTrash} style={styles.picture} tintColor={binColor} />;
    if (hasTeddoraLook) return <AppImage source={Images.imgBear} style={styles.bear} />;
    if (reason === 'booking_unconfirmed') return <LoopingAnimation source={Animations.clock} style={styles.picture} />;
    if (isChristmas) return <LoopingAnimation source={Animations.santaClaus} style={styles.santaClaus} />;
    return (
      <LoopingAnimation source={type === 'success' ? Animations.check : Animations.error} style={styles.picture} />
    );
  };

  // The background comes before the scroll view, so it lies beneath the texts. The buttons stand
  // outside the scroll view and stay in place when long texts scroll. After a cancellation there
  // is no dismiss button, because the main button already leads to the main screen.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      {hasTeddoraLook && <AppImage fit="cover" source={Images.imgHospitalBackground} style={StyleSheet.absoluteFill} />}
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingTop: headerBarHeight + top + 50, paddingBottom: 20 + bottom }]}
      >
        {renderPicture()}
        <View style={hasTeddoraLook ? styles.nearTexts : styles.texts}>
          <AppText accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
          <AppText style={styles.description}>{description}</AppText>
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + 20 }]}>
        <MainButton
          contentColor={isYellow ? Colors.brown50 : undefined}
          groundColor={buttonColor}
          label={label}
          onPress={onPress}
        />
        {hasCalendarOffer && (
          <MainButton
            contentColor={calendarColor}
            iconAtEnd={Images.icAddCalendar}
            label={text('quva_booking_add_to_calendar_label')}
            look="plain"
            onPress={() => void saveInCalendar()}
            style={hasTeddoraLook && [styles.framed, { borderColor: calendarColor }]}
          />
        )}
        {!isCanceled && !hasCalendarOffer && (
          <MainButton
            contentColor={isChristmas ? Colors.christmasRed10 : undefined}
            label={text('quva_booking_result_screen_dismiss_button')}
            look={isChristmas ? 'outlined' : 'plain'}
            onPress={() => navigateMain(true)}
          />
        )}
      </View>
      {notice}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  picture: { width: 96, height: 96 },
  santaClaus: { width: 130, height: 130 },
  bear: { width: 156, height: 156 },
  texts: { alignSelf: 'stretch', marginTop: 60 },
  nearTexts: { alignSelf: 'stretch', marginTop: 30 },
  title: { ...textStyles.title, lineHeight: 44, textAlign: 'center' },
  description: {
    ...fonts.lato.medium,
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.gray80,
    textAlign: 'center',
  },
  buttons: { gap: 8, paddingHorizontal: 16 },
  framed: { borderWidth: 1 },
});

export default startAnew(QUVABookingResultScreen);
