/*
 * Lets the visitor choose between keeping the car's place in the app only and also getting it by
 * SMS, then starts the saving. The pillar comes in as a route parameter, the chosen method and the
 * phone number live in the screen. The single footer button leads to saveCarLocation, which stores
 * the place, sends the SMS if there is a recipient, shows errors and moves on to the next screen.
 * The SMS choice needs a logged-in visitor.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { usePhoneNumber } from '@/components/form/usePhoneNumber';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { OptionCardItem } from '../components/OptionCardItem';
import { saveCarLocation } from '../store/saveCarLocation';

export enum SaveMethodType {
  IN_APP = 'in_app',
  APP_SMS = 'app_sms',
}

/**
 * The ids are what OptionCardItem hands back through onPress, so they must stay values that save
 * can tell apart.
 */
const saveMethods = [
  { id: SaveMethodType.IN_APP, label: ownWords.keepInApp, image: Images.imgStoreCarLocation },
  { id: SaveMethodType.APP_SMS, label: ownWords.keepInAppAndSMS, image: Images.imgStoreCarLocationSMS },
];

/** Keeps the car's place in the app or, for who wants it in the mailbox too, also sends it by SMS. */
const StoreCarLocationSaveLocationScreen = () => {
  const { selectedParkingQRCode } = useScreenParams<'StoreCarLocationSaveLocation'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  const { number, setNumber, phoneCountry } = usePhoneNumber();
  // The app-only method is chosen beforehand: a press without any other choice needs neither a
  // phone number nor a login.
  const [method, setMethod] = useState(SaveMethodType.IN_APP);

  const save = () => {
    if (method === SaveMethodType.IN_APP) {
      // Without a second argument the recipient is undefined, and saveCarLocation then leaves out
      // the SMS.
      void dispatch(saveCarLocation(selectedParkingQRCode));
    } else if (isUserLogged) {
      // Both parts are trimmed before they are joined, since a blank between them would end up in
      // the number: "+351 " and " 912345678" become "+351912345678".
      void dispatch(saveCarLocation(selectedParkingQRCode, `${phoneCountry.prefix.trim()}${number.trim()}`));
    } else {
      // This press saves nothing itself, not even in the app; it only opens the login.
      navigateUserAuthLogin(navigationCallbackTo('standard'));
    }
  };

  return (
    <FormScreen
      footer={<MainButton label={text('store_car_location_save_location_screen_store_in_app_button')} onPress={save} />}
      header={{ style: styles.header }}
      title={ownWords.keepParkingPlace}
    >
      <AppText style={styles.title}>{text('store_car_location_save_location_screen_title_label')}</AppText>
      <View accessibilityRole="radiogroup" style={styles.methods}>
        {saveMethods.map((item) => (
          <OptionCardItem key={item.id} {...item} itemSelected={method} onPress={setMethod} />
        ))}
      </View>
      {method === SaveMethodType.APP_SMS && (
        <PhoneNumberInput onChangeText={setNumber} phoneCountry={phoneCountry} style={styles.field} value={number} />
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  title: { ...fonts.oswald.medium, fontSize: 16, lineHeight: 24, textTransform: 'uppercase', color: Colors.gray100 },
  methods: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: gaps.normal,
    paddingVertical: gaps.wide,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  field: { marginTop: gaps.wide },
});

export default StoreCarLocationSaveLocationScreen;
