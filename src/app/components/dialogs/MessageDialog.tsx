import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import type { MessageDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';
import { dialogStyles } from './dialogStyles';

/** The dialog of every notice, question and error: a title, a text, one or two buttons. */
export const MessageDialog = () => {
  const {
    title,
    description,
    actionButtonLabel,
    secondaryButtonLabel,
    onActionButtonPress,
    onSecondaryButtonPress,
    onDismiss,
  } = useNoticeProps<MessageDialogProps>();

  return (
    <BaseDialog onClosePress={onDismiss}>
      <AppText style={dialogStyles.title}>{title}</AppText>
      {description !== null && description !== undefined && (
        <BaseDialogScrollView style={styles.description}>
          <AppText style={dialogStyles.description}>{description}</AppText>
        </BaseDialogScrollView>
      )}
      <ActionButton
        style={dialogStyles.button}
        color={Colors.gray100}
        label={actionButtonLabel ?? undefined}
        onPress={() => onActionButtonPress?.()}
      />
      {!!secondaryButtonLabel && (
        <ActionButton
          style={dialogStyles.secondaryButton}
          color={Colors.transparent}
          labelStyle={dialogStyles.secondaryLabel}
          label={secondaryButtonLabel}
          onPress={() => onSecondaryButtonPress?.()}
        />
      )}
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  description: {
    marginTop: 24,
  },
});
