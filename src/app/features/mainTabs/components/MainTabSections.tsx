import { useScrollToTop } from '@react-navigation/native';
import { startTransition, useEffect, useMemo, useRef, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { FailureBoundary } from '@/components/loading/FailureBoundary';
import { loadLateComponent } from '@/components/loading/LateComponent';
import { ProgressCircle } from '@/components/loading/ProgressCircle';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { prepareHtmlTexts } from '@/components/text/HtmlText';
import { gaps } from '@/constants/spacing';
import { useNewDay } from '@/features/shopping/info/useNewDay';
import { whenIdle } from '@/platform/idle';
import { reportMissing } from '@/platform/reportFailure';
import type { StoreTask } from '@/store/appStore';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';
import { useAppDispatch } from '@/store/hooks';

import { findSection } from '../mainTabSections';
import { isHeaderVisibleAfterScroll } from '../services/headerVisibility';
import { ActiveServicesBar } from './ActiveServicesBar';
import { LateSection } from './LateSection';
import { LoyaltyBanner } from './LoyaltyBanner';
import { MainHeaderBar } from './MainHeaderBar';
import { SectionScrollView } from './SectionScrollView';

interface MainTabSectionsProps {
  content: TabContentConfig[];
}

/** The banners come to all sections through the store, so they are not part of a section's own load. */
const reloadBanners = (): StoreTask<Promise<void>> => async (dispatch) => {
  try {
    const { fetchWordPressBanners } = await import('@/features/content/store/fetchWordPressBanners');
    await dispatch(fetchWordPressBanners());
  } catch {
    // The old ones stay.
  }
};

const loadSection = async ({ type }: TabContentConfig) => {
  const section = findSection(type);
  if (!section) reportMissing(`the section "${type}"`);
  // The section itself tries again.
  if (section?.load) await loadLateComponent<any>(section.load).catch(() => undefined);
};

/**
 * The first section shows as soon as it can. The others load ahead and appear in order, each in a quiet moment, so that
 * none pushes away what already shows or holds back an answer that it waits for.
 */
const useLoadedCount = (content: TabContentConfig[]): number => {
  const [count, setCount] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    const showInOrder = async () => {
      const loads: Promise<void>[] = [];
      for (const index of content.keys()) {
        // The next few are on their way while this one shows.
        while (loads.length < Math.min(index * 4 + 1, content.length)) loads.push(loadSection(content[loads.length]));
        await loads[index];
        if (!isCurrent) return;
        // Later ones are drawn in slices between the frames, so that the list can be scrolled meanwhile.
        if (index === 0) setCount(1);
        else startTransition(() => setCount(index + 1));
        await whenIdle();
      }
      // Large, and nothing on the tab needs it.
      void prepareHtmlTexts();
    };
    void showInOrder();
    return () => {
      isCurrent = false;
    };
  }, [content]);

  return count;
};

/** Milliseconds. Sections that follow one another sooner need no sign, which each of them would push down. */
const LONG_WAIT = 750;

/** Whether a section has kept the visitor waiting, from then on until none is missing. */
const useLongWait = (missingCount: number): boolean => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (missingCount === 0) return undefined;
    const timer = setTimeout(() => setLong(true), LONG_WAIT);
    return () => clearTimeout(timer);
  }, [missingCount]);
  return isLong && missingCount > 0;
};

const drawSections = (content: TabContentConfig[], contentKey: number) => ({
  // An unknown type keeps its place, so that the positions stay those of the configuration, after the header's own.
  sections: content.map((entry, index) => {
    const { load, props } = findSection(entry.type) ?? {};
    return <LateSection key={`${contentKey}_${index}`} load={load} given={{ contentConfig: entry, ...props }} />;
  }),
  stickyPositions: content.flatMap(({ type, sticky }, index) =>
    sticky === true && findSection(type)?.canStick ? index + 1 : [],
  ),
});

/** A home tab: the centre's header, and below it the sections that the configuration lists. */
export const MainTabSections = ({ content }: MainTabSectionsProps) => {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { isBannerShown, statusBarColor } = useLoyaltyBannerState();
  const scrollRef = useRef<ScrollView>(null);
  const lastScrollY = useRef(0);
  const [headerVisibility, setHeaderVisibility] = useState(true);
  /** The generation of the sections: each load their own content once, so a new one loads all anew. */
  const [contentKey, setContentKey] = useState(0);
  const loadedCount = useLoadedCount(content);
  const showsWaiting = useLongWait(content.length - loadedCount);
  // The compiler would draw them all again whenever the header comes or goes.
  const { sections, stickyPositions } = useMemo(() => drawSections(content, contentKey), [content, contentKey]);

  useScrollToTop(scrollRef);
  useNavigationEvents({ onFocus: () => setHeaderVisibility(true) });
  // The banners come anew with the rest of what the app shares.
  useNewDay(() => setContentKey(contentKey + 1));

  const reloadContent = () => {
    void dispatch(reloadBanners());
    setContentKey(contentKey + 1);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = {
      offset: nativeEvent.contentOffset.y,
      lastOffset: lastScrollY.current,
      contentHeight: nativeEvent.contentSize.height,
      visibleHeight: nativeEvent.layoutMeasurement.height,
    };
    lastScrollY.current = position.offset;
    setHeaderVisibility((isVisible) => isHeaderVisibleAfterScroll(isVisible, position));
  };

  return (
    <>
      <ScreenStatusBar backgroundColor={statusBarColor} />
      <LoyaltyBanner />
      {/* What sticks to the top of the list must not slide behind the status bar; a banner above keeps clear of it. */}
      <View style={[styles.list, { paddingTop: isBannerShown ? 0 : insets.top }]}>
        <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
          <SectionScrollView
            ref={scrollRef}
            testID="sections"
            stickyPositions={[0, ...stickyPositions.filter((position) => position <= loadedCount)]}
            scrollEventThrottle={16}
            onScroll={onScroll}
            // Each section tells by itself that it loads.
            refreshControl={<RefreshControl refreshing={false} onRefresh={reloadContent} />}
          >
            {[
              <FailureBoundary key="header">
                <MainHeaderBar contentKey={contentKey} isVisible={headerVisibility} />
              </FailureBoundary>,
              ...sections.slice(0, loadedCount),
              <View key="waiting" style={showsWaiting && styles.waiting}>
                {showsWaiting && <ProgressCircle />}
              </View>,
            ]}
          </SectionScrollView>
        </SafeAreaInsetsContext>
      </View>
      <ActiveServicesBar />
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  waiting: { alignItems: 'center', paddingVertical: gaps.far },
});
