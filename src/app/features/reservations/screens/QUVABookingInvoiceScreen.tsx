/*
 * Shows a PDF invoice that arrives as base64 text in the route parameters, under a title chosen by
 * the kind of service. Nothing is requested here: the text becomes a data URI for the document
 * viewer. If the text is missing or the viewer reports a failure, a placeholder takes the viewer's
 * place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { SIDE_MARGIN } from '@/constants/spacing';
import { QUVAHeaderLabel } from '@/features/booking/components/QUVAHeaderLabel';
import { useScreenParams } from '@/navigation/useScreenParams';
import { DocumentViewer } from '@/platform/documentViewer';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';

import { getZoneTextKey, isOlderConsultation } from '../services/serviceTexts';

/**
 * Older consultations share one fixed title. Other kinds get theirs by zone, and where no key is
 * found the header stays without a title.
 */
const getTitleKey = (kind?: QUVAConfigType): string | undefined =>
  isOlderConsultation(kind)
    ? 'quva_personal_shopper_booking_invoice_screen_header_bar'
    : getZoneTextKey(kind, 'invoice_screen_header_bar');

/**
 * Kept outside the component, so the viewer receives the same function on each render.
 */
const renderLoading = () => (
  <Loading animateShowing={false} handleAndroidBackPress={false} show style={loadingPlaceholderStyle} />
);

/** The invoice of a booking, from the document that the screen is given. */
const QUVABookingInvoiceScreen = () => {
  const { quvaConfigType, documentData } = useScreenParams<'QUVABookingInvoice'>();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Without a document the screen starts out as failed, and the viewer is never mounted with a URI
  // that has no content. There is no way back from failed to shown while the screen is open, which
  // is why the placeholder gets no retry.
  const [hasFailed, setHasFailed] = useState(!documentData);
  const titleKey = getTitleKey(quvaConfigType);

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <HeaderBar
        backgroundColor={Colors.transparent}
        backIconTintColor={Colors.black}
        title={titleKey && text(titleKey)}
        titleColor={Colors.mineShaft1}
      />
      <QUVAHeaderLabel style={styles.heading}>{text('quva_booking_invoice_screen_header_label')}</QUVAHeaderLabel>
      <AppText style={styles.description}>{text('quva_booking_invoice_screen_description_label')}</AppText>
      <View style={styles.document}>
        {hasFailed ? (
          <NothingToShow reason="notLoaded" />
        ) : (
          <DocumentViewer
            onFailure={() => setHasFailed(true)}
            renderLoading={renderLoading}
            style={styles.viewer}
            uri={`data:application/pdf;base64,${documentData}`}
          />
        )}
      </View>
    </View>
  );
};

/**
 * `document` takes the height left under the texts, and `viewer` fills it. Without both flex
 * values the viewer would have no height of its own from these styles.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  heading: { color: Colors.gray100, marginBottom: 8 },
  description: {
    ...fonts.lato.regular,
    marginHorizontal: SIDE_MARGIN,
    fontSize: 16,
    lineHeight: 28,
    color: Colors.doveGray1,
  },
  document: { flex: 1, marginTop: 16, marginHorizontal: SIDE_MARGIN },
  viewer: { flex: 1 },
});

export default QUVABookingInvoiceScreen;
