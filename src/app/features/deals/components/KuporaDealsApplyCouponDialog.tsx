/*
 * Lets a visitor ask for a coupon, by a phone number or by e-mail. With `showOptionButtons` one of
 * the two has to be chosen first; without it the dialog asks for a number straight away. The
 * choice and the number are held here, and what is shown, whether the button works and what is
 * reported all follow from these two. The result leaves through `onActionButtonPress`, and closing
 * is left to `onDismiss`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { BaseDialogScrollView } from '@/components/dialogs/BaseDialogScrollView';
import { dialogStyles } from '@/components/dialogs/dialogStyles';
import { DialogTitle } from '@/components/dialogs/DialogTitle';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { usePhoneEntry } from '@/components/form/usePhoneEntry';
import { useSpokenError } from '@/components/form/useSpokenError';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { ApplyCouponDialogProps } from '@/notices/dialogProps';
import { softInputMode } from '@/platform/softInputMode';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/**
 * Each value is also part of the translation key of its button, as in
 * `apply_coupon_dialog_sms_or_email_sms_button`, so a new option needs a text of that form.
 */
type Option = 'sms' | 'email';

/** Asks how a coupon of the loyalty-coupon programme is to reach the visitor. What is done with the answer is the opener's. */
export const KuporaDealsApplyCouponDialog = () => {
  const text = useText();
  const { title, description, showOptionButtons, onActionButtonPress, onDismiss } =
    useNoticeProps<ApplyCouponDialogProps>();
  const prefix = useAppSelector(ConfigSelectors.generalConfig)?.phone_prefix;
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // Undefined until something is chosen, and again when the choice is taken back.
  const [selectedOption, setSelectedOption] = useState<Option>();
  // Kept here and not in the input, which is removed while no number is asked for.
  const [phone, setPhone] = useState('');
  // `misfit` is taken out because the rest is spread on to the input as its props. It tells what
  // is wrong with the number and feeds the hint below.
  const { misfit, ...phoneEntry } = usePhoneEntry({ value: phone, onChangeText: setPhone, prefix });
  // Ties the hint to the input: the hint carries `errorId`, and the input gets `spokenError`, so
  // that the error can be heard and not only seen.
  const { errorId, spokenError } = useSpokenError(misfit?.isInvalid, misfit?.errorText);
  // True without option buttons, whatever is selected. With them and no choice made, it is false,
  // and the input stays hidden.
  const isForPhone = !showOptionButtons || selectedOption === 'sms';
  // A number only has to be non-empty here. With option buttons and no choice, both conditions
  // fail and the button is disabled; with "email" nothing more is needed.
  const isApplyCouponValid = isForPhone ? phone !== '' : selectedOption === 'email';

  // The mode belongs to the whole window, not to this dialog, so it is set once on opening and put
  // to "nothing" on closing. Without that second step "pan" would outlast the dialog.
  useEffect(() => {
    softInputMode.set('pan');
    return () => softInputMode.set('nothing');
  }, []);

  // A press on the selected option takes the choice back, which a usual radio button does not do.
  const selectOption = (option: Option) => {
    setSelectedOption(option === selectedOption ? undefined : option);
    // Any press on an option empties the number, so one typed under SMS cannot return after a
    // detour over e-mail. The change goes through the entry's own handler, the same way as typing.
    phoneEntry.onChangeText('');
  };
  // The opener tells the two ways apart by the argument: a number means SMS, none means e-mail.
  const confirm = () => (isForPhone ? onActionButtonPress?.(phone) : onActionButtonPress?.());

  // The option buttons and the input are drawn independently: in the simple form there is only the
  // input, and with options the input appears under them once SMS is chosen.
  return (
    <BaseDialog onClosePress={onDismiss}>
      <DialogTitle>{title}</DialogTitle>
      {!!description && (
        <BaseDialogScrollView style={styles.description}>
          <AppText style={dialogStyles.description}>{description}</AppText>
        </BaseDialogScrollView>
      )}
      {showOptionButtons && (
        <View style={styles.options}>
          {(['sms', 'email'] as const).map((option) => (
            <KuporaDealsApplyCouponDialogOptionButton
              key={option}
              label={text(`apply_coupon_dialog_sms_or_email_${option}_button`)}
              onPress={() => selectOption(option)}
              selected={option === selectedOption}
              style={styles.option}
            />
          ))}
        </View>
      )}
      {isForPhone && (
        <View style={styles.phone}>
          <AppText style={textStyles.row}>{`${prefix ?? ''} | `}</AppText>
          <AppTextInput
            accessibilityLabel={text('login_screen_mobile_number_input_hint')}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="phone-pad"
            returnKeyType="done"
            style={styles.phoneInput}
            {...phoneEntry}
            {...spokenError}
          />
        </View>
      )}
      {isForPhone && !!misfit?.errorText && <FormErrorHint id={errorId}>{misfit.errorText}</FormErrorHint>}
      <MainButton
        disabledColor={Colors.alto1}
        groundColor={actionColor}
        isEnabled={isApplyCouponValid}
        label={text('apply_coupon_dialog_get_coupon_button')}
        onPress={confirm}
        style={dialogStyles.button}
      />
    </BaseDialog>
  );
};

interface OptionButtonProps {
  style?: object;
  label: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * Holds no state; the dialog decides which option is selected. `aria-checked` tells a screen
 * reader what the border and the darker label show to the eye.
 */
const KuporaDealsApplyCouponDialogOptionButton = ({ style, label, selected, onPress }: OptionButtonProps) => {
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.optionButton, selected && { borderWidth: 2, borderColor: actionColor }, style]}
    >
      <AppText numberOfLines={2} style={[styles.optionLabel, selected && styles.selectedLabel]}>
        {label}
      </AppText>
    </PressArea>
  );
};

/**
 * The border of a selected option grows from 1 to 2, but the height of 56 includes the border, so
 * the row does not move.
 */
const styles = StyleSheet.create({
  description: { marginTop: gaps.near },
  options: { flexDirection: 'row', gap: gaps.near, marginTop: gaps.wide },
  option: { flex: 1 },
  optionButton: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: gaps.tight,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.silver3,
  },
  optionLabel: { ...textStyles.name, textAlign: 'center', textTransform: 'uppercase', color: Colors.dustyGray2 },
  selectedLabel: { color: Colors.mineShaft1 },
  phone: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: gaps.normal,
    borderBottomWidth: 1,
    borderBottomColor: Colors.silver3,
  },
  phoneInput: { ...textStyles.row, flex: 1, alignSelf: 'stretch' },
});
