import { getText } from '@/services/useText';
import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/** How a guest is told that content is kept for signed-in visitors, and whether they can become one. */
export const getExclusiveContentInvitation = (state: RootState) => {
  const features = ConfigSelectors.featuresConfig(state);
  const canSignIn = features?.promotional_platform === true && features.promotional_platform_user === true;
  const text = (name: string) =>
    getText(state, `register_for_exclusive_content_dialog_${canSignIn ? '' : 'vantor_hub_disabled_'}${name}`);
  return { canSignIn, title: text('title_label'), description: text('description_label'), button: text('button') };
};
