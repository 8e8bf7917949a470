/*
 * Shows a banner for the retail card above its children and holds the children back until the
 * layout has settled. They appear at once when no card is offered, and otherwise when the banner
 * has a height or the wait of 500 milliseconds is over, whichever comes first.
 */
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { usePictureRatio } from '@/components/image/usePictureRatio';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { isRetailCardOffered } from '@/features/retailCard/services/isRetailCardOffered';
import { navigateRovantaLandingPage } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppSelector } from '@/store/hooks';

const picturePath = 'public/assets/banner_rovanta.png';

/** Milliseconds */
const longestWait = 500;

interface RetailCardBannerProps {
  /** Waits a moment for the banner above it, which would push it away under the visitor's finger. */
  children: ReactNode;
}

/** Offers the retail card to whom has none yet. */
export const RetailCardBanner = ({ children }: RetailCardBannerProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  const isShown = useAppSelector(isRetailCardOffered);
  // Hooks must run on every drawing, so the condition goes into the argument: without an offer no
  // path is handed over.
  const url = useStorageUrl(isShown ? picturePath : undefined);
  // Follows the screen's width, so turning the device sizes the banner anew. At a width of 392 and
  // a ratio of 0.5 it is 360 * 0.5 = 180 high.
  const height = (width - 32) * usePictureRatio(url);
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    // Starts once, when the banner is first put on the screen. Clearing it on removal keeps it
    // from setting state on a component that is gone.
    const timer = setTimeout(() => setHasWaited(true), longestWait);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      {isShown && height > 0 && (
        <PressArea
          accessibilityLabel={text('main_menu_screen_my_account_sub_item_associate_card_label')}
          onPress={() => navigateRovantaLandingPage()}
          style={styles.banner}
        >
          <AppImage source={url} style={{ width, height }} />
        </PressArea>
      )}
      {(!isShown || height > 0 || hasWaited) && children}
    </>
  );
};

const styles = StyleSheet.create({
  banner: { marginVertical: 16 },
});
