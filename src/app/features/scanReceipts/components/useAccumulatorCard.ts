/*
 * Prepares an accumulator for display: it finds the campaign that uses the accumulator's type,
 * writes balance and limit by that campaign's card settings, and picks the theme's background
 * colour. A press runs through a chain of callbacks: the network check is given the dialog step,
 * and the dialog is given the step that opens the email link.
 */
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { openEmailLink } from '@/services/links';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { convertScanReceiptsUserAccumulatorsCardListValue as writeAmount } from '../services/accumulatorAmount';

/** What every card of an accumulator shows, and what a press on it does: it offers to write to the campaign. */
export const useAccumulatorCard = ({
  type,
  balance,
  limit = balance,
}: Pick<UserAccumulator, 'type' | 'balance'> & { limit?: number }) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const config = useAppSelector(ConfigSelectors.scanReceiptsConfig);
  const backgroundColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).scan_receipts_background_color);
  // The first campaign with this accumulator type wins. Without a match the settings are
  // undefined, and the amounts are written without them.
  const settings = config?.campaigns?.find(({ accumulator }) => accumulator === type)?.accumulator_card;

  // Closes the dialog before the link is opened, so it is not left standing when the visitor
  // returns.
  const writeEmail = () => {
    dispatch(hideDialog());
    void openEmailLink(config?.contact_email ?? '');
  };
  const askToWrite = () =>
    dispatch(
      showMessageDialog(
        text('scan_receipts_contact_email_dialog_title_label'),
        text('scan_receipts_contact_email_dialog_description_label'),
        text('scan_receipts_contact_email_dialog_button'),
        writeEmail,
      ),
    );

  return {
    balance: writeAmount(balance, settings),
    limit: writeAmount(limit, settings),
    backgroundColor,
    offerContact: () => dispatch(checkNetworkConnection(askToWrite)),
  };
};
