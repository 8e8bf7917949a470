/*
 * Leads from a service that needs an account to the login, passing on where to go afterwards. The
 * service in the notice props picks the title and is also the target of the navigation callback.
 */
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import type { AuthFlow } from '@/constants/authFlowTypes';
import { Images } from '@/constants/Images';
import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import type { LoginBaseModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { PanelMessage } from './PanelMessage';

/**
 * For a service without an entry, such as the default 'main', the lookup gives undefined and
 * PanelMessage leaves the title out.
 */
const titleKeys: Partial<Record<AuthFlow, string>> = {
  smart_parking: 'register_to_smart_parking_dialog_title_label',
  hospital_teddora: 'register_to_hospital_teddora_dialog_title_label',
  christmas: 'register_to_christmas_dialog_title_label',
};

/** Tells a visitor that a service needs an account, and leads to signing in. */
export const LoginModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { service = 'main' } = useNoticeProps<LoginBaseModalProps>();
  const titleKey = titleKeys[service];

  // Hides the panel before navigating, so that it does not stay open over the login.
  const handlePress = () => {
    dispatch(hideBaseModal());
    navigateUserAuthLogin(navigationCallbackTo(service, { initialNavigationRouteKey: null }));
  };

  // The description and the button's label are the same for every service, although their keys
  // name smart parking; changing those texts changes them for all.
  return (
    <PanelContent>
      <PanelMessage
        picture={Images.icInput}
        title={titleKey && text(titleKey)}
        description={text('register_to_smart_parking_dialog_description_label')}
      />
      <PanelButton label={text('register_to_smart_parking_dialog_button')} onPress={handlePress} />
    </PanelContent>
  );
};
