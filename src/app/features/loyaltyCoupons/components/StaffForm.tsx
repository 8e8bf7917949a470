/*
 * Lays out a form with one field: a head with a vertical bar, an optional lead, the title and the
 * description, then the field given as children, and a button in the footer. The form keeps no
 * value itself; the caller owns it and says through isFilled whether it can be sent. That one flag
 * sets both the button's colour and whether it can be pressed, so the two agree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { FormScreen } from '@/components/form/FormScreen';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { keyboard } from '@/platform/keyboard';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { UserAuthVerticalGradientLine } from './UserAuthVerticalGradientLine';

interface StaffFormProps {
  /** Above the title. */
  lead?: ReactNode;
  title: string;
  description: string;
  buttonLabel: string;
  /** False while the field is empty. */
  isFilled: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** A form of shop staff with its one field. */
export const StaffForm = ({ lead, title, description, buttonLabel, isFilled, onSubmit, children }: StaffFormProps) => {
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  return (
    <FormScreen
      footer={
        <ActionButton
          color={isFilled ? color : Colors.alto1}
          disabled={!isFilled}
          label={buttonLabel}
          onPress={() => {
            // The keyboard is told to close first, ahead of whatever onSubmit opens or navigates
            // to.
            keyboard.dismiss();
            onSubmit();
          }}
          style={styles.button}
        />
      }
      title=""
    >
      <View style={styles.head}>
        <UserAuthVerticalGradientLine style={styles.line} />
        {lead}
        <UserAuthTitle>{title}</UserAuthTitle>
        <UserAuthDescription style={styles.description}>{description}</UserAuthDescription>
      </View>
      {children}
    </FormScreen>
  );
};

/**
 * The line gets its height from top and bottom both being 0, so it grows with the texts of the
 * head; left -20 moves it out past the head's own left edge.
 */
const styles = StyleSheet.create({
  button: { height: defaultActionButtonHeight, paddingVertical: 0 },
  head: { marginBottom: gaps.wide, paddingLeft: gaps.normal },
  line: { position: 'absolute', top: 0, bottom: 0, left: -20 },
  description: { marginTop: gaps.tight },
});
