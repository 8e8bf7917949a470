/*
 * Collects the e-mail address and, if the service's configuration asks for it, the phone number of
 * the person booking. Both values belong to the parent and come back through the change callbacks;
 * the only state kept here is whether the phone field has the focus. The configuration also
 * decides how the keyboard leads from one field to the next and whether a hint stands below the
 * phone.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormInput } from '@/components/form/underlinedField';
import { useFormInputs } from '@/components/form/useFormInputs';
import { usePhoneEntry } from '@/components/form/usePhoneEntry';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { IS_IOS } from '@/constants/platform';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { getServiceKind } from '../services/serviceKinds';
import { getBookingSection } from '../store/bookingSections';
import { QUVABookingFormCard, QUVABookingFormCardTitleLabel } from './QUVABookingFormCard';

interface QUVABookingFormIdentificationCardProps {
  quvaConfigType?: QUVAConfigType;
  /**
   * Shown as given: for a signed-in visitor the parent has to fill it, since the field is then
   * locked.
   */
  email: string;
  phone: string;
  onEmailChange: (text: string) => void;
  onPhoneChange: (text: string) => void;
}

/** Who books. A visitor who is signed in cannot change their e-mail here. */
export const QUVABookingFormIdentificationCard = ({
  quvaConfigType,
  email,
  phone,
  onEmailChange,
  onPhoneChange,
}: QUVABookingFormIdentificationCardProps) => {
  const text = useText();
  // Links the fields by their refKey: the e-mail field's submit key moves on to the one registered
  // as "phone", so the two names must stay the same.
  const { subscribeInput, focusInput } = useFormInputs();
  // Reduced to a boolean so that changes to the user's other data do not render the card again.
  const isSignedIn = useAppSelector((state) => Boolean(UserSelectors.user(state)));
  const phonePrefix = useAppSelector((state) => ConfigSelectors.generalConfig(state)?.phone_prefix);
  // Undefined if any step of the configuration is missing, which counts as not showing the phone.
  // The e-mail field is then the last one: its key reads "done" and closes the keyboard, where
  // otherwise "submit" keeps it open for the next field.
  const userPhone = useAppSelector(
    (state) => getBookingSection(state, quvaConfigType)?.booking_form?.inputs?.user_phone,
  );
  // The prefix stands before the number while the field is focused or filled, and goes once it is
  // both empty and left.
  const [isPhoneFocused, setIsPhoneFocused] = useState(false);
  // The hook runs even when the phone field is hidden, as hooks may not be conditional. misfit is
  // split off because it holds a group of props of its own. Both groups are spread last on the
  // field, so they win over any prop of the same name written there.
  const { misfit, ...phoneEntry } = usePhoneEntry({ value: phone, onChangeText: onPhoneChange, prefix: phonePrefix });
  // The tooltip needs three things at once: a visible phone field, show_tooltip in the
  // configuration and a text key for this kind of service.
  const tooltipKey = getServiceKind(quvaConfigType).older?.phoneTooltipKey;

  return (
    <QUVABookingFormCard>
      <QUVABookingFormCardTitleLabel>
        {text('quva_booking_form_screen_identification_section_label')}
      </QUVABookingFormCardTitleLabel>
      <FormInput
        autoCapitalize="none"
        autoCorrect={false}
        editable={!isSignedIn}
        hint={text('quva_booking_form_screen_identification_email_input_hint')}
        inputStyle={isSignedIn ? styles.fixedInput : undefined}
        isRequired
        keyboardType="email-address"
        onChangeText={onEmailChange}
        onRef={subscribeInput}
        onSubmitEditing={userPhone?.show ? focusInput('phone') : undefined}
        refKey="email"
        returnKeyType={userPhone?.show ? 'next' : 'done'}
        submitBehavior={userPhone?.show ? 'submit' : 'blurAndSubmit'}
        textContentType="emailAddress"
        value={email}
      />
      {userPhone?.show && (
        <FormInput
          autoCapitalize="none"
          autoCorrect={false}
          hint={text('quva_booking_form_screen_identification_phone_input_hint')}
          isRequired={userPhone.required}
          keyboardType="phone-pad"
          LeftComponent={
            isPhoneFocused || phoneEntry.value ? (
              <AppText style={styles.prefix}>{`${phonePrefix ?? ''} `}</AppText>
            ) : null
          }
          onBlur={() => setIsPhoneFocused(false)}
          onFocus={() => setIsPhoneFocused(true)}
          onRef={subscribeInput}
          refKey="phone"
          returnKeyType="done"
          style={styles.phone}
          {...phoneEntry}
          {...misfit}
        />
      )}
      {userPhone?.show && userPhone.show_tooltip && tooltipKey && (
        <AppText style={styles.tooltip}>{text(tooltipKey)}</AppText>
      )}
    </QUVABookingFormCard>
  );
};

/**
 * fixedInput greys the address of a signed-in visitor, so that the locked field also looks locked.
 */
const styles = StyleSheet.create({
  fixedInput: { ...fonts.lato.regular, height: 30, fontSize: 18, lineHeight: 23, color: Colors.dustyGray2 },
  phone: { marginTop: 20 },
  prefix: {
    ...fonts.lato.regular,
    // Level with the typed figures, which only iOS centres in their box.
    marginTop: IS_IOS ? 0 : 6,
    fontSize: 18,
    lineHeight: 23,
    color: Colors.silver3,
  },
  tooltip: { ...fonts.lato.light, marginTop: 8, fontSize: 12, lineHeight: 14 },
});
