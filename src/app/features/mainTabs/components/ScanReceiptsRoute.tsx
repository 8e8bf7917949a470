import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import type { TabFrameProps } from '../mainTabScreens';

/**
 * Gives the receipt form the route parameters that it has as a screen of its own: the campaign of the tab, and a form
 * filled in as far as the visitor is known. Without the campaign the tab is empty.
 */
export const ScanReceiptsRoute = ({ content, children }: TabFrameProps) => {
  const route = useRoute();
  const campaigns = useAppSelector(ConfigSelectors.scanReceiptsConfig)?.campaigns;
  const user = useAppSelector(UserSelectors.user);

  const hasFocus = useHasFocus();

  const campaignConfig = campaigns?.find(({ campaign_id: id }) => id === content.campaign_id);
  const fields = { email: user?.email ?? '', name: user?.fullName ?? '', phone: user?.phoneNumber ?? '', vat: '' };
  const [filledForm, setFilledForm] = useState(() => ({
    fields,
    consents: [],
    terms_version: campaignConfig?.form?.terms_version,
  }));
  // The form begins anew with another one and opens the camera: not above whatever covers the tab meanwhile.
  if (hasFocus && !shallowEqual(filledForm.fields, fields)) setFilledForm({ ...filledForm, fields });
  if (!campaignConfig) return null;

  return (
    <NavigationRouteContext value={{ ...route, params: { ...route.params, campaignConfig, filledForm } }}>
      {children}
    </NavigationRouteContext>
  );
};
