/*
 * Lays out a notice from its props alone: title, scrolling text, main button and an optional
 * second button. It keeps no state and decides nothing; each press is passed to the matching
 * callback. Other dialogs can render it without props, since it reads them from the notice itself.
 */
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import type { MessageDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';
import { dialogStyles } from './dialogStyles';
import { DialogTitle } from './DialogTitle';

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

  // The two optional parts are tested differently: an empty description still draws its scroll
  // view and margin, while an empty secondary label draws no button. The main button is drawn even
  // without a label. Callbacks are wrapped so that they receive no press event.
  return (
    <BaseDialog onClosePress={onDismiss}>
      <DialogTitle>{title}</DialogTitle>
      {description !== null && description !== undefined && (
        <BaseDialogScrollView style={styles.description}>
          <AppText style={dialogStyles.description}>{description}</AppText>
        </BaseDialogScrollView>
      )}
      <MainButton
        style={dialogStyles.button}
        label={actionButtonLabel ?? undefined}
        onPress={() => onActionButtonPress?.()}
      />
      {!!secondaryButtonLabel && (
        <MainButton
          look="plain"
          style={dialogStyles.secondaryButton}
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
