import { useConsents } from '@/components/form/useConsents';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** What the centre wants new visitors to agree to. */
export const useSignUpConsents = () => {
  const config = useAppSelector(ConfigSelectors.vantorHubAuthConfig)?.sign_up;
  return { ...useConsents(config?.consent_items), newsletterItem: config?.newsletter_consent_item };
};
