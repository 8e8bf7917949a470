import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import type { DeleteAccountDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';
import { dialogStyles } from './dialogStyles';
import { useDialogProps } from './useDialogProps';

/** The question before the visitor's account is deleted. */
export const DeleteAccountDialog = () => {
  const { title, description, actionButtonLabel, onActionButtonPress, onDismiss } =
    useDialogProps<DeleteAccountDialogProps>();

  return (
    <BaseDialog onClosePress={onDismiss}>
      <AppText style={dialogStyles.title}>{title}</AppText>
      <BaseDialogScrollView style={styles.description}>
        <AppText style={dialogStyles.description}>{description}</AppText>
      </BaseDialogScrollView>
      <ActionButton
        style={dialogStyles.button}
        color={Colors.gray100}
        label={actionButtonLabel ?? undefined}
        onPress={() => onActionButtonPress?.()}
      />
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  description: {
    marginTop: 24,
  },
});
