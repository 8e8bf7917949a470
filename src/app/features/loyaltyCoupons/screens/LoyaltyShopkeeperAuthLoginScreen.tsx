/*
 * Asks shop staff for their phone number and dispatches the sign-in with it. The number is held in
 * this screen's state; usePhoneEntry gets it together with its setter and the configured prefix,
 * and gives back the props of the field. StaffForm only learns whether the number is empty, and
 * calls back when the button is pressed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormInput, FormInputStyles } from '@/components/form/underlinedField';
import { usePhoneEntry } from '@/components/form/usePhoneEntry';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { IS_IOS } from '@/constants/platform';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Header } from '../components/Header';
import { StaffForm } from '../components/StaffForm';
import { signInShopkeeper } from '../store/signInShopkeeper';

/** Where shop staff sign in with their phone, to take the coupons of customers. */
const LoyaltyShopkeeperAuthLoginScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Falls back to an empty string while the general configuration or its phone_prefix is missing.
  const prefix = useAppSelector((state) => ConfigSelectors.generalConfig(state)?.phone_prefix ?? '');
  const [phone, setPhone] = useState('');
  // The misfit part is split off so that it can be spread last over the field, where its props win
  // over those of phoneEntry and over the ones written out before.
  const { misfit, ...phoneEntry } = usePhoneEntry({ value: phone, onChangeText: setPhone, prefix });
  // Together with the value, this decides whether the prefix shows: it appears on focus and stays
  // after the focus is gone if something was entered. An empty field without focus has no prefix
  // beside its hint.
  const [isFocused, setIsFocused] = useState(false);

  return (
    <StaffForm
      buttonLabel={text('loyalty_shopkeeper_auth_login_screen_next_button')}
      description={text('loyalty_shopkeeper_auth_login_screen_description_label')}
      isFilled={phone !== ''}
      lead={<Header withLine={false}>{text('loyalty_shopkeeper_auth_login_screen_header_label')}</Header>}
      onSubmit={() => dispatch(signInShopkeeper(phone))}
      title={text('loyalty_shopkeeper_auth_login_screen_title_label')}
    >
      <FormInput
        autoCapitalize="none"
        autoCorrect={false}
        hint={text('loyalty_shopkeeper_auth_login_screen_phone_input_hint')}
        keyboardType="phone-pad"
        LeftComponent={
          (isFocused || phoneEntry.value !== '') && (
            <AppText style={[FormInputStyles.inputStyle, styles.prefix]}>{`${prefix} `}</AppText>
          )
        }
        onBlur={() => setIsFocused(false)}
        onFocus={() => setIsFocused(true)}
        returnKeyType="done"
        {...phoneEntry}
        {...misfit}
      />
    </StaffForm>
  );
};

export default LoyaltyShopkeeperAuthLoginScreen;

const styles = StyleSheet.create({
  // On one line with the number: the field gives it the same room above.
  prefix: { height: 'auto', paddingTop: IS_IOS ? 0 : 6, color: Colors.silver3 },
});
