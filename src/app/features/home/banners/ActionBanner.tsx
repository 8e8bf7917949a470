/*
 * Draws a configured picture as a button and dispatches the configured navigation when it is
 * pressed. The storage path becomes a URL, the URL gives the picture's ratio, and the ratio with
 * the window's width gives the size on screen. Two selectors decide whether targets that depend on
 * an offer may appear; if not, the component renders nothing.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { usePictureRatio } from '@/components/image/usePictureRatio';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { isRetailCardOffered } from '@/features/retailCard/services/isRetailCardOffered';
import { handleFirebaseNavigateAction } from '@/navigation/bannerActions';
import type { NavigateActionParams } from '@/navigation/bannerActions';
import { isProductDiscoveryOffered } from '@/navigation/productDiscovery';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export interface ActionBannerConfig {
  /** Said by screen readers, who cannot read the picture. */
  title?: string;
  /** Storage path of the picture; the words stand in it. */
  image_url?: string;
  navigate_to?: string;
  params?: NavigateActionParams;
}

interface ActionBannerProps {
  contentConfig: ActionBannerConfig;
  /** One of two in a row. */
  mini?: boolean;
  style?: StyleProp<ViewStyle>;
}

const sideMargin = 16;
const gap = 16;

/** A picture that runs an action of the configuration. */
export const ActionBanner = ({ contentConfig, mini = false, style }: ActionBannerProps) => {
  const { title, image_url: path, navigate_to: navigateTo, params } = contentConfig;
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  const url = useStorageUrl(path);
  const ratio = usePictureRatio(url);
  const isCardOffered = useAppSelector(isRetailCardOffered);
  const hasProducts = useAppSelector(isProductDiscoveryOffered);

  // These returns stand below the hooks because React needs the same hooks in the same order on
  // each render. A missing or empty target hides the banner, and 'rovanta' also needs the card to
  // be offered.
  if (!navigateTo || (navigateTo === 'rovanta' && !isCardOffered)) return null;
  if (navigateTo === 'product_discovery' && !hasProducts) return null;

  const fullWidth = window.width - 2 * sideMargin;
  // In a window 400 wide the full width is 400 - 2 * 16 = 368 and a mini banner gets (368 - 16) /
  // 2 = 176; the height follows as width * ratio.
  const width = mini ? (fullWidth - gap) / 2 : fullWidth;
  return (
    <PressArea
      accessibilityLabel={title}
      onPress={() => dispatch(handleFirebaseNavigateAction(navigateTo, params))}
      style={[styles.banner, style]}
    >
      <AppImage source={url} priority="high" style={{ width, height: width * ratio }} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  banner: { marginTop: 18, alignItems: 'center' },
});
