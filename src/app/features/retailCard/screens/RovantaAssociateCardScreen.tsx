/*
 * Shows one form in two states, chosen by the card number in the signed-in user's record. Without
 * a number the visitor types one, a code is requested, and the way leads to the code screen with
 * the answer; with a number the field is locked and the footer offers removal, confirmed in a
 * sheet. The licence plate and payment method of a parking registration are not used here but
 * handed on, to the code screen or to `endRegistration` on skipping.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { FormScreen } from '@/components/form/FormScreen';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { fetchRovantaCards } from '@/features/smartParking/store/fetchParkingData';
import { navigateMain, navigateRovantaAssociationResult, navigateRovantaCode } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { CardNumberInput } from '../components/CardNumberInput';
import { RemoveRovantaModal } from '../components/RemoveRovantaModal';
import { TextWithLink } from '../components/TextWithLink';
import { validCardNumber } from '../services/cardNumber';
import { endRegistration } from '../store/endRegistration';
import { unlinkCard } from '../store/linkCard';
import { requestCardCode } from '../store/requestCardCode';

/** Links the retail card to the account; once it is linked, takes it off again. */
const RovantaAssociateCardScreen = () => {
  // Both are optional: the landing page opens this screen with empty params, and then there is no
  // registration to end.
  const { licensePlate, paymentMethod } = useScreenParams<'RovantaAssociateCard'>();
  // Identifies this very instance of the screen. A route name could not tell it from another one
  // opened later under the same name.
  const routeKey = useRoute().key;
  const dispatch = useAppDispatch();
  const text = useText();
  // Decides title, text, footer and whether the field can be edited. It is also the key of the
  // input, so the field is mounted afresh when a card is linked or removed.
  const linkedNumber = useAppSelector((state) => UserSelectors.user(state)?.associatedRovantaCardNumber);
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.ROVANTA_CARD));
  // What was typed. It is shown only as long as no card is linked; a linked number takes its place
  // in the field.
  const [cardNumber, setCardNumber] = useState('');
  const [errorHint, setErrorHint] = useState('');
  const [isRemoving, setIsRemoving] = useState(false);

  // Asks for the cards once when the screen opens. The result is not awaited, so the form shows
  // what the store holds in the meantime.
  useEffect(() => {
    void dispatch(fetchRovantaCards());
  }, [dispatch]);

  // Drops the refusal as soon as the number differs, since it was about the old one. If the field
  // reports the same text again, the hint stays.
  const changeCardNumber = (number: string) => {
    if (number !== cardNumber) setErrorHint('');
    setCardNumber(number);
  };

  // A press during loading is ignored, so that no second code is requested. An empty answer counts
  // as a refusal: the hint appears and the visitor stays.
  const askForCode = async () => {
    if (isLoading) return;
    const request = await dispatch(requestCardCode(cardNumber));
    setErrorHint(request ? '' : text('rovanta_card_modal_error_hint_label'));
    // Back works during the wait: whoever has left does not want to be asked for a code any more.
    if (!request || navigationService.getCurrentRoute()?.key !== routeKey) return;
    // The spread of `request` stands last, so its fields win over those named before it. It brings
    // the token that the code screen needs to prove the code.
    navigateRovantaCode({ ...navigationCallbackTo('main'), cardNumber, licensePlate, paymentMethod, ...request });
  };

  // Closes the sheet before the request, so the progress is seen on the screen itself. If
  // unlinking fails, nothing else changes here and the card stays in view.
  const remove = async () => {
    setIsRemoving(false);
    if (linkedNumber && (await dispatch(unlinkCard(linkedNumber)))) {
      // Without this, a number typed before the card was linked would come back into the field
      // once the linked one is gone.
      setCardNumber('');
      navigateRovantaAssociationResult({ ...navigationCallbackTo('main'), remove: true });
    }
  };

  // `endRegistration` gets false because no card was linked; the code screen passes true. When it
  // answers false there was no registration to end, and the main screen is opened.
  const skip = () => {
    if (!endRegistration({ licensePlate, paymentMethod }, false)) navigateMain();
  };

  return (
    <>
      <FormScreen
        footer={
          linkedNumber ? (
            <MainButton
              contentColor={Colors.pink60}
              icon={Images.icTrash}
              label={text('rovanta_card_modal_remove_button_label')}
              look="outlined"
              onPress={() => setIsRemoving(true)}
            />
          ) : (
            <>
              <MainButton
                isEnabled={validCardNumber(cardNumber)}
                label={text('smart_parking_register_data_screen_next')}
                onPress={() => void askForCode()}
              />
              <TextLink label={text('quva_onboarding_screen_skip_button')} onPress={skip} style={styles.skip} />
            </>
          )
        }
        title={text('rovanta_card_association_screen_header_bar_label')}
      >
        <UserAuthTitle>
          {text(
            linkedNumber
              ? 'rovanta_card_association_screen_remove_title_label'
              : 'smart_parking_associate_rovanta_card_screen_title',
          )}
        </UserAuthTitle>
        {linkedNumber ? (
          <UserAuthDescription style={styles.subtitle}>
            {text('rovanta_card_association_screen_remove_subtitle_label')}
          </UserAuthDescription>
        ) : (
          <TextWithLink
            addressKey="smart_parking_associate_rovanta_card_screen_subtitle_link"
            keys={[
              'smart_parking_associate_rovanta_card_screen_subtitle_1',
              'smart_parking_associate_rovanta_card_screen_subtitle_link_label',
              'smart_parking_associate_rovanta_card_screen_subtitle_2',
            ]}
            style={styles.subtitle}
          />
        )}
        <View style={styles.box}>
          <AppImage source={Images.imgCartaoRovantaComplete} style={styles.card} />
          <CardNumberInput
            key={linkedNumber}
            editable={!linkedNumber}
            errorHint={errorHint}
            onChangeText={changeCardNumber}
            value={linkedNumber || cardNumber}
          />
        </View>
      </FormScreen>
      <Loading handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
      <BottomSheet isVisible={isRemoving} onClosePress={() => setIsRemoving(false)} title="">
        <RemoveRovantaModal isLoading={isLoading} onPress={() => void remove()} />
      </BottomSheet>
    </>
  );
};

export default RovantaAssociateCardScreen;

/**
 * The loading style adds its background after the shared placeholder style, so this colour is the
 * one that counts.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: gaps.tight, marginBottom: gaps.wide },
  box: {
    gap: gaps.normal,
    padding: gaps.normal,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 16,
    backgroundColor: Colors.white1,
  },
  card: { height: 180 },
  skip: { justifyContent: 'center', marginTop: gaps.normal, marginBottom: gaps.tight },
  loading: { ...loadingPlaceholderStyle, backgroundColor: ScreenColors.main },
});
