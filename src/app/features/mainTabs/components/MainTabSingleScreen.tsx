/*
 * Draws a tab whose content is one entry rather than a list. The entry's type is looked up in the
 * screen table, and the row found there decides what is drawn: the screen itself, the network
 * gate, a frame and the bars above and below.
 */
import { Fragment, useEffect } from 'react';

import { prepareHtmlTexts } from '@/components/text/HtmlText';
import { whenIdle } from '@/platform/idle';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { findScreen } from '../mainTabScreens';
import type { ScreenRow } from '../mainTabScreens';
import { ActiveServicesBar } from './ActiveServicesBar';
import { LoyaltyBanner } from './LoyaltyBanner';
import { NetworkRequiredComponent } from './NetworkRequiredComponent';

interface MainTabSingleScreenProps {
  content: TabContentConfig;
}

/** A tab that one screen fills. */
export const MainTabSingleScreen = ({ content }: MainTabSingleScreenProps) => {
  const isVisitorKnown = useAppSelector((state) => Boolean(UserSelectors.user(state)));
  // A type without a row yields an empty object, so nothing below is drawn and the tab stays blank
  // instead of failing.
  const row: ScreenRow = findScreen(content.type) ?? {};
  const Screen = isVisitorKnown ? row.Screen : (row.GuestScreen ?? row.Screen);
  const Gate = row.needsNetwork ? NetworkRequiredComponent : Fragment;

  // `void` drops the promise, because an effect may return only a cleanup function.
  useEffect(() => void whenIdle().then(prepareHtmlTexts), []);

  const screen = Screen && <Screen contentConfig={content} {...row.props} />;
  return (
    <Gate>
      {row.hasBanner && <LoyaltyBanner />}
      {row.Frame ? <row.Frame content={content}>{screen}</row.Frame> : screen}
      {row.hasServicesBar && <ActiveServicesBar />}
    </Gate>
  );
};
