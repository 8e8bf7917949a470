/*
 * Shows the dialog that explains the coloured dots: an optional description, then one row for each
 * level, then the action button. Title, texts and callbacks come from the notice that opened it,
 * and only the button's colour comes from the theme. The rows reuse FootfallStatus without a press
 * handler, so they are plain views.
 */
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { BaseDialogScrollView } from '@/components/dialogs/BaseDialogScrollView';
import { dialogStyles } from '@/components/dialogs/dialogStyles';
import { DialogTitle } from '@/components/dialogs/DialogTitle';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import type { FootfallMessageDialogProps } from '@/notices/dialogProps';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { FootfallFlag } from '@/store/data/dataSlice';
import { useAppSelector } from '@/store/hooks';

import { FootfallStatus } from './FootfallStatus';

/**
 * The order here is the order of the rows. GRAY is included, unlike in the banner's list, so the
 * legend also explains the dot for missing data.
 */
const levels: readonly FootfallFlag[] = ['GRAY', 'GREEN', 'ORANGE', 'RED'];

/** Explains the levels of footfall. */
export const FootfallMessageDialog = () => {
  // The type picks the wording of the rows; no icon is drawn, as showIcon stays off. People is
  // assumed when the notice names no type.
  const {
    title,
    description,
    type = 'people',
    actionButtonLabel,
    onActionButtonPress,
    onDismiss,
  } = useNoticeProps<FootfallMessageDialogProps>();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);

  // The close control and the action button have separate callbacks. The arrow function keeps the
  // press event from reaching the latter and tolerates a missing callback.
  return (
    <BaseDialog onClosePress={onDismiss}>
      <DialogTitle>{title}</DialogTitle>
      <BaseDialogScrollView style={styles.body}>
        {!!description && <AppText style={dialogStyles.description}>{description}</AppText>}
        <View style={styles.legend}>
          {levels.map((flag) => (
            <FootfallStatus key={flag} type={type} flag={flag} labelStyle={styles.label} />
          ))}
        </View>
      </BaseDialogScrollView>
      <ActionButton
        color={actionColor}
        label={actionButtonLabel ?? undefined}
        onPress={() => onActionButtonPress?.()}
        style={[dialogStyles.button, styles.button]}
      />
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  body: { marginTop: 16 },
  legend: { alignSelf: 'center', alignItems: 'flex-start', gap: 10, marginTop: 24 },
  label: { color: Colors.gray100 },
  button: { height: defaultActionButtonHeight },
});
