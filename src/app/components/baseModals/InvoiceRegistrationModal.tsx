/*
 * Invites the visitor to scan an invoice, in a panel that draws its own frame and leaves its
 * visibility to the host. The backdrop, the back press and the header only close it, while the
 * button can also start a scan for the current rewards campaign.
 */
import { BottomModal } from '@/components/sheet/BottomModal';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import type { OwnPanelProps } from './AppBaseModal';
import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';
import { PicturePanelHeader } from './PicturePanelHeader';
import { startScanning, useRewardsCampaign } from './useRewardsCampaign';

/** Invites a visitor whose booking has just ended to scan its invoice. */
export const InvoiceRegistrationModal = ({ isVisible, onClosePress }: OwnPanelProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  const campaign = useRewardsCampaign();

  // For a visitor who is not signed in, the press does nothing and the panel stays open. Otherwise
  // the panel closes even if there is no campaign; only the scan depends on one.
  const handlePress = () => {
    if (!isUserLogged) {
      return;
    }
    onClosePress();
    if (campaign) {
      dispatch(startScanning(campaign));
    }
  };

  return (
    <BottomModal isVisible={isVisible} onBackdropPress={onClosePress} onBackPress={onClosePress}>
      <PicturePanelHeader
        picture={Images.imgInvoiceScan}
        title={text('invoice_register_modal_title')}
        onClosePress={onClosePress}
      />
      <PanelContent style={panelStyles.underPicture}>
        <AppText style={panelStyles.description}>{text('invoice_register_modal_description')}</AppText>
        <PanelButton icon={Images.icScan} label={text('invoice_register_modal_button')} onPress={handlePress} />
      </PanelContent>
    </BottomModal>
  );
};
