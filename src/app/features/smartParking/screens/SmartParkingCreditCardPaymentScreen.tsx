/*
 * Loads a page for entering a card in a web view and takes a redirect to the website as the sign
 * that the visitor is done. The page is then covered, the state of the new method is read, an
 * approved one is completed, and the result screen opens. Two refs carry this across renders: one
 * lets the check run once, the other keeps the ending so that it can be shown again.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loading } from '@/components/loading/Loading';
import { usePaymentUnderWay } from '@/components/payment/usePaymentUnderWay';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppWebView } from '@/components/webView/AppWebView';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { navigateSmartParkingPaymentMethodSuccess } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { cardWidget } from '@/platform/cardWidget';
import { askRepeatedly } from '@/services/askRepeatedly';
import { useAppDispatch } from '@/store/hooks';
import { PaymentMethodState, PaymentMethodType } from '@/store/quva/paymentTypes';

import { isRedirect, makeCardPage } from '../services/cardPage';
import { completeApprovedMethod, showApprovedMethod } from '../store/approvedMethod';
import { readMethodState } from '../store/readMethodState';

/** Lets a visitor enter a card at the payment gateway. The app never sees it, only whether it works. */
const SmartParkingCreditCardPaymentScreen = () => {
  const {
    formContext = '',
    transactionId = '',
    uuid = '',
    fromRegister,
    refreshPayment,
    licensePlateData,
    billingData,
    parkingSessionUuid,
    paymentMethodResponse,
    navigationCallbackKey,
    navigationCallbackParams,
  } = useScreenParams<'SmartParkingCreditCardPayment'>();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  usePaymentUnderWay();
  // The page stays the same object: another one would load anew and lose what was typed.
  const [{ websiteUrl, source }] = useState(() => {
    const addresses = cardWidget.getAddresses();
    const html = makeCardPage({ formContext, transactionId, ...addresses });
    // An address of its own gives the page a storage; the website's would look like the end.
    return { websiteUrl: addresses.websiteUrl, source: { html, baseUrl: addresses.scriptUrl } };
  });
  // Never set back: from the redirect on, the page stays covered, also for those who return from
  // the result screen.
  const [isOver, setIsOver] = useState(false);
  const isChecked = useRef(false);
  /** Shows how it ended; there once the card was entered. */
  const showEnd = useRef<() => void>(undefined);

  // Shared by both endings, so that the result screen gets the same callback whether the card was
  // approved or not.
  const result = { navigationCallbackKey, navigationCallbackParams, fromRegister, refreshPayment };

  const showRefusal = (isUnconfirmed: boolean) =>
    navigateSmartParkingPaymentMethodSuccess({ success: false, isUnconfirmed, ...result });
  const showApproval = () =>
    void dispatch(showApprovedMethod(PaymentMethodType.CREDIT_CARD, { ...result, licensePlateData, billingData }));

  /** One redirect can load several pages, but the card is entered once. */
  const check = async () => {
    if (isChecked.current) return;
    // Set before the first await, and in a ref: a second page can start to load before the next
    // render, when a state would still read false.
    isChecked.current = true;
    setIsOver(true);
    // An answer counts once it could be read, whatever state it tells. Only failed readings are
    // repeated, and the last one may still be a failure.
    const { isSuccessful, state } = await askRepeatedly(
      () => dispatch(readMethodState(uuid)),
      (answer) => answer.isSuccessful,
    );
    // Any other state is no approval, and neither is one that could not be read.
    const isApproved = state === PaymentMethodState.ACTIVE;
    if (isApproved) {
      // The earlier method is passed on as replaced only when refreshPayment says so; its mere
      // presence among the parameters is not enough.
      const replacement = refreshPayment ? paymentMethodResponse : undefined;
      const purpose = { fromRegister, licensePlateData, billingData, parkingSessionUuid };
      // Awaited, so that the result screen does not open before this work has ended.
      await dispatch(completeApprovedMethod({ ...purpose, replacement }));
    }
    // Kept before it is called, for the focus listener below. A state that was read but is not
    // ACTIVE gives isUnconfirmed false, a plain refusal; if no reading succeeded it is true, since
    // the method may still turn out approved.
    showEnd.current = isApproved ? showApproval : () => showRefusal(!isSuccessful);
    showEnd.current();
  };

  // On the first focus showEnd is still empty and nothing happens. After the check, coming back to
  // this screen leads on to the result again instead of leaving the visitor before a covered page.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <AndroidSoftInputModeHandler />
      <NavigationEventsListener onFocus={() => showEnd.current?.()} />
      <HeaderBar backgroundColor={Colors.transparent} style={styles.header} />
      <View style={styles.page}>
        <AppWebView
          domStorageEnabled
          javaScriptEnabled
          onLoadStart={({ nativeEvent: { url } }) => {
            // Acts when loading starts, not when it ends, so the cover is up without waiting for
            // the website to load.
            if (isRedirect(url, websiteUrl)) void check();
          }}
          source={source}
          testID="card-page"
        />
        <Loading animateShowing={false} show={isOver} style={[loadingPlaceholderStyle, styles.cover]} />
      </View>
    </View>
  );
};

export default SmartParkingCreditCardPaymentScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  header: { borderBottomWidth: 0 },
  page: { flex: 1 },
  cover: { backgroundColor: Colors.alabaster },
});
