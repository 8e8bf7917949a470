/*
 * Shows a receipt as a picture or PDF that fills a card, with a panel for correcting and sending
 * what was read. The form state, owned by the parent, picks the layers: idle shows the receipt
 * alone, validating shows the loading layer, and the remaining states bring up the panel. Amount
 * and store are controlled from outside, so each edit goes up through a callback and returns as a
 * prop.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput } from '@/components/form/borderedField';
import { useFocusedFieldInSight } from '@/components/form/useFocusedFieldInSight';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Shadows } from '@/constants/Shadows';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DocumentViewer } from '@/platform/documentViewer';
import { useText } from '@/services/useText';

import { ScanReceiptsFormState } from './receiptFormState';

/**
 * Whatever is added here and not taken out by the card itself is passed on to the panel with the
 * rest of the props.
 */
interface ScanReceiptsFormReceiptCardProps {
  state: ScanReceiptsFormState;
  pictureUri?: string;
  /** MIME type, of files only. */
  pictureType?: string;
  /** Amount and store, as read or as the visitor corrected them. */
  value: string;
  onValueChange: (value: string) => void;
  store: string;
  onStoreChange: (store: string) => void;
  onButtonPress: () => void;
}

/**
 * Does nothing when the PDF cannot be shown: the grey card stays, and the panel does not depend on
 * it. Defined outside the component, both functions stay the same from render to render.
 */
const nothing = () => undefined;
const renderNothing = () => <View />;

/** The receipt, and over it what was read of it. */
export const ScanReceiptsFormReceiptCard = ({
  state,
  pictureUri,
  pictureType,
  ...panelProps
}: ScanReceiptsFormReceiptCardProps) => {
  const isValidating = state === ScanReceiptsFormState.VALIDATING;
  // A photograph comes without a type and so counts as an image, as does a file of any other type.
  const isPdf = pictureType === 'application/pdf';

  // Later children lie over earlier ones, so the order is receipt, loading layer, panel. An image
  // is taken away during validation, but a PDF stays mounted beneath the loading layer and need
  // not be loaded again afterwards.
  return (
    <View style={styles.card}>
      {isPdf && !!pictureUri && (
        <DocumentViewer
          uri={pictureUri}
          onFailure={nothing}
          renderLoading={renderNothing}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isPdf && !!pictureUri && !isValidating && (
        <AppImage fit="cover" source={{ uri: pictureUri }} style={StyleSheet.absoluteFill} />
      )}
      <Loading
        show={isValidating}
        animateShowing={false}
        handleAndroidBackPress={false}
        style={[StyleSheet.absoluteFill, styles.waiting]}
      />
      {!isValidating && state !== ScanReceiptsFormState.IDLE && <ResultPanel state={state} {...panelProps} />}
    </View>
  );
};

/**
 * The form over the receipt. It is mounted anew after each validation, so its scroll position
 * starts at the top; the typed values survive because the parent holds them.
 */
const ResultPanel = ({
  state,
  value,
  onValueChange,
  store,
  onStoreChange,
  onButtonPress,
}: Omit<ScanReceiptsFormReceiptCardProps, 'pictureUri' | 'pictureType'>) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  // The hook needs all its parts attached: the frame and its layout on the outer view, the scroll
  // handler and the ref on the scroller. Without one of them it could not tell where the focused
  // field is.
  const { frame, handleLayout, handleScroll } = useFocusedFieldInSight(scroller);
  // After an error the panel still shows what was read, but fields and button are locked, so the
  // way on has to come from outside this card.
  const hasFailed = state === ScanReceiptsFormState.ERROR;
  const explanation = text('scan_receipts_form_screen_register_receipt_label');

  // Handled taps let the button react to the first press while the keyboard is open. The success
  // title belongs to SUCCESS_VERIFIED alone; the error state shares the other title and differs in
  // its explanation, which falls back to the usual one if the error text is empty.
  return (
    <View ref={frame} onLayout={handleLayout} style={styles.panel}>
      <ScrollView
        ref={scroller}
        bounces={false}
        contentContainerStyle={[styles.panelContent, { paddingBottom: bottom + gaps.normal }]}
        keyboardShouldPersistTaps="handled"
        onScroll={handleScroll}
        scrollEventThrottle={16}
      >
        <AppText accessibilityRole="header" style={styles.title}>
          {text(
            state === ScanReceiptsFormState.SUCCESS_VERIFIED
              ? 'scan_receipts_form_screen_success_receipt_label'
              : 'scan_receipts_form_screen_sc_receipt_label',
          )}
        </AppText>
        <FormInput
          editable={!hasFailed}
          hint={text('scan_receipts_form_screen_send_to_sc_state_value_input_hint')}
          onChangeText={onValueChange}
          selectTextOnFocus
          value={value}
        />
        <FormInput
          editable={!hasFailed}
          hint={text('scan_receipts_form_screen_send_to_sc_state_store_input_hint')}
          onChangeText={onStoreChange}
          selectTextOnFocus
          value={store}
        />
        <AppText style={styles.explanation}>
          {(hasFailed && text('scan_receipts_form_screen_error_label')) || explanation}
        </AppText>
        <MainButton
          isEnabled={!hasFailed}
          label={text('scan_receipts_form_screen_send_to_sc_button')}
          onPress={onButtonPress}
        />
      </ScrollView>
    </View>
  );
};

/**
 * The card pushes the panel to its bottom edge, while the receipt is positioned absolutely and
 * takes no part in that. The panel may shrink, so when the keyboard or large text leaves little
 * room its content scrolls instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    ...Shadows.dp4,
    flex: 1,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: Colors.gray20,
  },
  waiting: { justifyContent: 'center', alignItems: 'center', backgroundColor: Colors.transparent },
  panel: {
    ...Shadows.dp8,
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.gray0,
  },
  panelContent: { gap: gaps.near, paddingHorizontal: SIDE_MARGIN, paddingTop: gaps.wide },
  title: { ...textStyles.heading, textAlign: 'center' },
  explanation: { ...textStyles.body, textAlign: 'center' },
});
