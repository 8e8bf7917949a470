/*
 * Takes a receipt from picture to confirmation. The outer component checks the route parameters
 * and numbers the starts, and the number serves as the key of ReceiptForm. Inside, a form without
 * a picture sends the visitor to the camera or, if signed out, towards the rewards tab; one with a
 * picture has it read. The outcome is kept as a Reading tied to its picture, which the visitor can
 * correct and then confirm.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { NavigationAwareIOSKeyboardSpacer } from '@/components/screen/NavigationAwareIOSKeyboardSpacer';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { navigateMain, navigateRewardsTab, navigateScanReceiptsCamera } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { settle } from '@/navigation/settle';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showErrorDialog } from '@/notices/dialogs';
import { keyboard } from '@/platform/keyboard';
import { pickedFiles } from '@/platform/pickedFiles';
import { useText } from '@/services/useText';
import type { ScanReceiptsFlow } from '@/store/data/receiptRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { ScanReceiptsFormState } from '../components/receiptFormState';
import { ScanReceiptsFormReceiptCard } from '../components/ScanReceiptsFormReceiptCard';
import { formatReceiptAmount } from '../services/receiptAmount';
import { ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { showRegisterToScanReceiptsDialog } from '../store/campaigns';
import { confirmReceipt, isFormComplete, NOT_READ } from '../store/confirmReceipt';
import { readReceipt } from '../store/readReceipt';

/** One receipt of a campaign: sent, read and confirmed. A campaign that is started again begins with a clean form. */
const ScanReceiptsFormScreen = () => {
  const { campaignConfig, filledForm, pictureUri, type } = useScreenParams<'ScanReceiptsForm'>();
  // The count becomes the key of the form, so raising it discards the former reading and mounts a
  // fresh form.
  const [start, setStart] = useState({ filledForm, count: 0 });

  // Compared by identity: a new filledForm object is a new start, even with equal contents. A
  // picture that returns with the same object keeps the form. Setting state while rendering makes
  // React render again at once, and the condition is false by then.
  if (start.filledForm !== filledForm) {
    setStart({ filledForm, count: start.count + 1 });
  }
  const isComplete = Boolean(campaignConfig && filledForm);
  // Navigation has to wait for an effect, as it must not happen during rendering; until then the
  // screen is empty.
  useEffect(() => {
    if (!isComplete) navigateMain();
  }, [isComplete]);

  if (!campaignConfig || !filledForm) return null;
  return (
    <ReceiptForm
      key={start.count}
      campaignConfig={campaignConfig}
      filledForm={filledForm}
      pictureUri={pictureUri}
      pictureType={type}
    />
  );
};

interface ReceiptFormProps extends ScanReceiptsFlow {
  pictureUri?: string;
  pictureType?: string;
}

/** How the reading of a picture ended, and what the visitor has made of it since. */
interface Reading {
  /**
   * Tells which picture this belongs to, so that an outdated reading can be recognised.
   */
  pictureUri: string;
  state: ScanReceiptsFormState;
  /**
   * Absent after a failed reading, which is what keeps such a receipt from being confirmed.
   */
  id?: string;
  value: string;
  store: string;
}

const ReceiptForm = ({ campaignConfig, filledForm, pictureUri, pictureType }: ReceiptFormProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const [reading, setReading] = useState<Reading>();
  // Set while a confirmation is under way, so that a second press doesn't send the receipt twice.
  const isConfirming = useRef(false);

  const { email, ...others } = filledForm.fields;
  // A field that the campaign doesn't show is sent empty, even if filledForm has a value for it.
  // The email is exempt and passes unchanged.
  const valueOf = (field: keyof typeof others) => (campaignConfig.form?.fields?.[field]?.show ? others[field] : '');
  const participant = { email, name: valueOf('name'), phone: valueOf('phone'), vat: valueOf('vat') };

  // Signed-in visitors go on to the camera. For others the route is compared before and after the
  // attempt to open the rewards tab: a changed key means that it opened, and nothing more is done.
  // With the same key the visitor is taken to Main, if this form was the current route, and is
  // asked to register.
  const begin = useEffectEvent(() => {
    if (pictureUri) return;
    if (isSignedIn) {
      navigateScanReceiptsCamera({ campaignConfig, filledForm });
      return;
    }
    const here = navigationService.getCurrentRoute();
    dispatch(navigateRewardsTab());
    if (navigationService.getCurrentRoute()?.key !== here?.key) return;
    // A centre without that tab.
    if (here?.name === 'ScanReceiptsForm') navigateMain();
    dispatch(showRegisterToScanReceiptsDialog());
  });
  // Runs once per mount, and so again for each new start, because the key changes then.
  useEffect(() => begin(), []);

  // As an effect event it sees the latest campaign and participant without being a dependency.
  // Otherwise every new participant object, one per render, would send the picture again.
  const read = useEffectEvent(async (uri: string): Promise<Reading> => {
    const receipt = await readReceipt(campaignConfig, uri, participant);
    if (!receipt) return { pictureUri: uri, state: ScanReceiptsFormState.ERROR, value: '', store: '' };
    const { id, automaticallyVerified, amount, storeName } = receipt;
    // An amount of 0 counts as read and is formatted, since only undefined becomes NOT_READ. For
    // the store an empty name counts as not read.
    return {
      pictureUri: uri,
      state: automaticallyVerified
        ? ScanReceiptsFormState.SUCCESS_VERIFIED
        : ScanReceiptsFormState.SUCCESS_NOT_VERIFIED,
      id,
      value: amount === undefined ? NOT_READ : formatReceiptAmount(amount),
      store: storeName || NOT_READ,
    };
  });
  useEffect(() => {
    if (!pictureUri) return undefined;
    // Another picture, or another screen, has taken the place of this one when its answer comes.
    let isCurrent = true;
    // The promise is kept so that the cleanup can wait for it as well.
    const end = read(pictureUri).then((result) => {
      if (isCurrent) setReading(result);
    });
    // If picture B replaces A, the answer for A is ignored, and A is forgotten once its reading
    // has ended, not while it may still be uploading.
    return () => {
      isCurrent = false;
      // Nobody sees it any more; it may still be on its way to the centre.
      void end.then(() => pickedFiles.forget(pictureUri));
    };
  }, [pictureUri]);

  // After a change from A to B, the reading of A is still in state until B's arrives. This leaves
  // it out, so B shows as VALIDATING and not with A's amount.
  const current = reading?.pictureUri === pictureUri ? reading : undefined;
  const state = current?.state ?? (pictureUri ? ScanReceiptsFormState.VALIDATING : ScanReceiptsFormState.IDLE);

  // Before a reading exists there is nothing to correct, and the state stays undefined.
  const correct = (change: Partial<Reading>) => setReading((former) => former && { ...former, ...change });

  const confirm = async () => {
    // No id means that the reading is pending or has failed.
    if (!current?.id || isConfirming.current) return;
    const form = { ...filledForm, fields: participant };
    keyboard.dismiss();
    // Checked before the lock is set, so an incomplete form can be confirmed again after the
    // dialog.
    if (!isFormComplete(campaignConfig, form)) {
      dispatch(showErrorDialog(null, text('scan_receipts_form_screen_invalid_form_dialog_description_label')));
      return;
    }
    isConfirming.current = true;
    await settle(500);
    // Rests on how the receipt was read; corrections to value or store don't change it.
    const status =
      state === ScanReceiptsFormState.SUCCESS_VERIFIED ? ScanReceiptsStatus.VALIDATED : ScanReceiptsStatus.TO_VERIFY;
    // These are the values from the render in which the button was pressed, so an edit made during
    // the wait above is not sent.
    const { id, value, store } = current;
    await dispatch(confirmReceipt(campaignConfig, form, { id, status, value, store }));
    isConfirming.current = false;
  };

  // Back in the header leads to Main and not to the previous screen, which may be the camera.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidSoftInputModeHandler />
      <HeaderBar
        title={text('scan_receipts_screen_header_label')}
        backgroundColor={Colors.transparent}
        onBackPress={() => navigateMain()}
      />
      <View style={styles.place}>
        <ScanReceiptsFormReceiptCard
          state={state}
          pictureUri={pictureUri}
          pictureType={pictureType}
          value={current?.value ?? ''}
          onValueChange={(value) => correct({ value })}
          store={current?.store ?? ''}
          onStoreChange={(store) => correct({ store })}
          onButtonPress={() => void confirm()}
        />
      </View>
      <NavigationAwareIOSKeyboardSpacer />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  place: { flex: 1, marginTop: 20 },
});

export default ScanReceiptsFormScreen;
