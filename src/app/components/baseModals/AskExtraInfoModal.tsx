/*
 * Asks for the gender and the date of birth one step at a time in a bottom panel, then thanks the
 * visitor. The steps are worked out once from the stored user, and the answers stay in local state
 * until the last step's button sends them together in one feature task. A successful result swaps
 * the whole panel for the thanks, while a failed one shows an error and leaves the answers in
 * place for another press. In both forms, closing is left to the host's onClosePress.
 */
import { useState } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { FormInput } from '@/components/form/borderedField';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { BottomModal } from '@/components/sheet/BottomModal';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { IS_ANDROID } from '@/constants/platform';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { runFeatureTask } from '@/navigation/featureTasks';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { DatePicker, isPickerField } from '@/platform/datePicker';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import type { OwnPanelProps } from './AppBaseModal';
import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';
import { PicturePanelHeader } from './PicturePanelHeader';

type Step = 'gender' | 'birthDate';

const stepPictures: Record<Step, ImageRequireSource> = {
  gender: Images.imgSmiley,
  birthDate: Images.imgFireworks,
};

/**
 * Gender comes first whenever it is missing, and the step captions rely on that order. A user with
 * neither field gives ['gender', 'birthDate'], one with only a gender gives ['birthDate'], and a
 * complete one gives []. Without a user both count as missing.
 */
const missingSteps = (user?: User): Step[] => [
  ...(user?.gender ? [] : (['gender'] as const)),
  ...(user?.dateOfBirth ? [] : (['birthDate'] as const)),
];

/** An entry of the configured genders: male, female and not informed, in this order. */
interface GenderOption {
  /**
   * Kept as the chosen answer, compared to mark the chosen button, and sent as the gender.
   */
  id: NonNullable<User['gender']>;
  /**
   * Shown for the third option only; the other two buttons take their labels from the app's texts.
   */
  name: string;
}

/**
 * Taking three options out of this empty list gives undefined three times, which drawGender
 * accepts.
 */
const noGenders: readonly GenderOption[] = [];

interface GenderButtonProps {
  label: string;
  icon: ImageRequireSource;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * One colour serves both the label and the icon's tint, so the two change together when the button
 * is chosen.
 */
const GenderButton = ({ label, icon, isChosen, onPress }: GenderButtonProps) => {
  const contentColor = isChosen ? Colors.white1 : Colors.gray80;
  return (
    <ActionButton
      style={[styles.gender, { borderColor: isChosen ? Colors.gray100 : Colors.gray30 }]}
      color={isChosen ? Colors.gray100 : Colors.gray0}
      labelStyle={{ color: contentColor }}
      leftComponent={<AppImage source={icon} style={styles.genderIcon} tintColor={contentColor} />}
      isChosen={isChosen}
      label={label}
      onPress={onPress}
    />
  );
};

/** Asks a signed-in visitor for the gender and the date of birth that the profile lacks. */
export const AskExtraInfoModal = ({ isVisible, onClosePress }: OwnPanelProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  const configuredGenders = useAppSelector((state) => ConfigSelectors.translationsConfig(state)?.user_gender_options);
  // Anything but a list, including undefined when there is no configuration, is replaced by the
  // empty list.
  const genders = Array.isArray(configuredGenders) ? (configuredGenders as GenderOption[]) : noGenders;

  // What is asked is decided when the panel opens; the saved answer must not change it.
  const [steps] = useState(() => missingSteps(user));
  // With nothing missing, steps[0] is undefined and the panel opens at the date.
  const [step, setStep] = useState<Step>(steps[0] ?? 'birthDate');
  // Holds the option's id and stays undefined until a choice is made, or for good when the gender
  // is not asked.
  const [chosenGender, setChosenGender] = useState<GenderOption['id']>();
  // Empty until a date is picked, then the text that changeDate makes. The field and the picker
  // both read it back through dayjs, so its format must stay one that dayjs can parse.
  const [birthDate, setBirthDate] = useState('');
  const [isPickerShown, setIsPickerShown] = useState(false);
  // Nothing sets this back to false, so the thanks stay until the host closes the panel.
  const [isSent, setIsSent] = useState(false);

  const hasTwoSteps = steps.length === 2;
  // Options are told apart by position alone: the first entry gets the male label and icon, the
  // second the female ones, the third its own name. Reordering the configured list would send the
  // wrong id for a button.
  const [male, female, notInformed] = genders;

  // A button is drawn even if its option is not configured. The test against undefined matters
  // then: before any choice, chosenGender and option?.id are both undefined, and a plain
  // comparison would show the button as chosen. Pressing such a button sets the choice to
  // undefined, so the step's main button stays disabled.
  const drawGender = (option: GenderOption | undefined, label: string, icon: ImageRequireSource) => (
    <GenderButton
      label={label}
      icon={icon}
      isChosen={chosenGender !== undefined && chosenGender === option?.id}
      onPress={() => setChosenGender(option?.id)}
    />
  );

  // The chosen gender stays in state and is sent later, together with the date.
  const nextStep = () => setStep('birthDate');

  // A call without a date leaves the earlier choice as it was.
  const changeDate = (date?: Date) => {
    // On Android each answer hides the picker, even one without a date; elsewhere it stays open,
    // so the date can be changed further.
    if (IS_ANDROID) {
      setIsPickerShown(false);
    }
    if (date) {
      setBirthDate(dayjs(date).format(ISO8601_COMPLETE_DATE_FORMAT));
    }
  };

  // Sends both fields whatever was asked. With steps ['birthDate'] the gender goes out as
  // undefined; with ['gender'] the date goes out as the empty text.
  const save = async () => {
    const answers = { gender: chosenGender, dateOfBirth: birthDate };
    const result = await dispatch(runFeatureTask('completeProfile', answers));
    // A missing result counts as a failure, just like an unsuccessful one.
    if (result?.isSuccessful) {
      setIsSent(true);
    } else {
      dispatch(showGenericErrorDialog());
    }
  };

  // Passes save on instead of calling it, so the network check decides whether it runs.
  const sendData = () => dispatch(checkNetworkConnection(save));

  // This return must stay below all the hooks: React needs the same hooks in the same order on
  // each render, and isSent changes while the panel is mounted.
  if (isSent) {
    return (
      <BottomModal isVisible={isVisible} onBackdropPress={onClosePress} onBackPress={onClosePress}>
        <View style={styles.sentHeader}>
          <HeaderBarButton
            icon={Images.icClose}
            iconColor={Colors.gray100}
            onPress={onClosePress}
            testID="panel-close"
          />
        </View>
        <PanelContent style={styles.sent}>
          <AppImage source={Images.icSmileFace} style={styles.sentPicture} />
          <AppText style={[panelStyles.title, panelStyles.centred]}>
            {text('user_edit_profile_modal_send_success_label')}
          </AppText>
          <PanelButton
            style={styles.wide}
            label={text('user_edit_profile_modal_send_close_label')}
            onPress={onClosePress}
          />
        </PanelContent>
      </BottomModal>
    );
  }

  // Together with hasTwoSteps this decides what the main button does. The gender step of two goes
  // on to the date; a lone gender step and the date step both send. Only the gender step holds the
  // button back until something is chosen.
  const isGenderStep = step === 'gender';

  // Where isPickerField is true, the open picker takes the place of the date field; otherwise both
  // are shown. The picker starts at the chosen date, or at the present day if there is none, and
  // gets the present moment as its upper limit.
  return (
    <BottomModal isVisible={isVisible} onBackdropPress={onClosePress} onBackPress={onClosePress}>
      <PicturePanelHeader
        picture={stepPictures[step]}
        title={text('user_edit_profile_modal_title')}
        onClosePress={onClosePress}
      />
      <PanelContent style={panelStyles.underPicture}>
        {hasTwoSteps && (
          <AppText style={styles.caption}>
            {text(isGenderStep ? 'user_edit_profile_modal_step_1' : 'user_edit_profile_modal_step_2')}
          </AppText>
        )}
        <AppText style={styles.label}>
          {text(isGenderStep ? 'user_edit_profile_modal_gender_label' : 'user_edit_profile_modal_birth_label')}
        </AppText>
        {isGenderStep ? (
          <View style={styles.answers}>
            <View style={styles.genderRow}>
              {drawGender(female, text('user_edit_profile_modal_female'), Images.icFemale)}
              {drawGender(male, text('user_edit_profile_modal_male'), Images.icMale)}
            </View>
            <View style={styles.genderRow}>
              {drawGender(notInformed, notInformed?.name ?? '', Images.icSupervisorAccount)}
            </View>
          </View>
        ) : (
          <View style={styles.answers}>
            {!(isPickerShown && isPickerField) && (
              <FormInput
                hint={text('edit_profile_screen_birth_date_input_hint')}
                value={birthDate && dayjs(birthDate).format(ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT)}
                editable={false}
                onPress={() => setIsPickerShown(!isPickerShown)}
              />
            )}
            {isPickerShown && (
              <DatePicker
                label={text('edit_profile_screen_birth_date_input_hint')}
                value={birthDate ? dayjs(birthDate).toDate() : new Date()}
                maximumDate={new Date()}
                onChange={changeDate}
              />
            )}
          </View>
        )}
        <PanelButton
          // A button of its own for each step, so that the second half of a double tap does not send.
          key={step}
          isEnabled={!isGenderStep || !!chosenGender}
          label={text(
            isGenderStep && hasTwoSteps ? 'user_edit_profile_modal_next_label' : 'user_edit_profile_modal_send_label',
          )}
          onPress={isGenderStep && hasTwoSteps ? nextStep : sendData}
        />
      </PanelContent>
    </BottomModal>
  );
};

/**
 * With flex 1 the two buttons of the first gender row share its width equally, and the single one
 * in the second row fills it.
 */
const styles = StyleSheet.create({
  caption: {
    ...textStyles.caption,
    marginBottom: 4,
    color: Colors.gray70,
  },
  label: {
    ...textStyles.subject,
  },
  answers: {
    gap: 12,
    marginTop: 16,
  },
  genderRow: {
    flexDirection: 'row',
    gap: 12,
  },
  gender: {
    flex: 1,
    height: defaultActionButtonHeight,
    borderWidth: 1,
  },
  genderIcon: {
    width: 24,
    height: 24,
    marginRight: 8,
  },
  sentHeader: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.white1,
  },
  sent: {
    alignItems: 'center',
    paddingTop: 0,
    backgroundColor: Colors.white1,
  },
  sentPicture: {
    width: 100,
    height: 100,
    marginBottom: 16,
  },
  wide: {
    alignSelf: 'stretch',
  },
});
