/*
 * Shows the slides at the top of the home tab, with bars below that mark the current one.
 * HeroSlider gathers the data: the loaded pictures and, before them, one chosen by the footfall
 * flag. Slides draws them and holds the index that the carousel reports. With no slides the logo
 * stands in a box of the same size, so the content below does not move when pictures arrive.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SelfTurningCarousel } from '@/components/carousel/SelfTurningCarousel';
import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { imageCache } from '@/platform/imageCache';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppSelector } from '@/store/hooks';
import { NavSelectors } from '@/store/nav/navSlice';

import { heroImagesService } from './heroImagesService';
import type { HeroImage } from './heroImagesService';
import { HeroSliderItem } from './HeroSliderItem';
import { WarningBar } from './WarningBar';

interface HeroSliderProps {
  contentConfig: { short?: boolean };
}

const sideMargin = 16;

/** A picture that tells how busy the centre is now, where the centre measures it. */
const useFootfallSlide = (): HeroImage | undefined => {
  const isOffered = useAppSelector(ConfigSelectors.featuresConfig)?.footfall === true;
  const config = useAppSelector(ConfigSelectors.footfallConfig);
  const flag = useAppSelector(DataSelectors.footfallPeopleFlag);
  // A flag other than these three finds no path and so gives no slide.
  const paths: Partial<Record<string, string>> = {
    GREEN: config?.hero_green_flag_storage_image_url,
    ORANGE: config?.hero_orange_flag_storage_image_url,
    RED: config?.hero_red_flag_storage_image_url,
  };
  // Hooks must run in every render, so a centre without the feature passes undefined here instead
  // of skipping the call.
  const image = useStorageUrl(isOffered ? paths[flag] : undefined);

  // Asks for the picture as soon as its address is known, and again when the flag leads to another
  // one.
  useEffect(() => {
    if (image) imageCache.preload([image]);
  }, [image]);

  // The dates can stay empty because the service filters its own pictures before this one is put
  // in front of them. The id becomes the carousel's key, beside the ids of the posts.
  return image ? { id: '-1', image, startDate: '', endDate: '', showHero: true } : undefined;
};

/** The centre's pictures of the moment, turning by themselves. */
export const HeroSlider = ({ contentConfig: { short = false } }: HeroSliderProps) => {
  const { data: heroImages = [] } = useSectionLoad(heroImagesService.fetchHeroImages);
  const footfallSlide = useFootfallSlide();
  // Depends on its own setting alone: the bar can show while the footfall slide is switched off.
  const hasWarningBar = useAppSelector(ConfigSelectors.footfallConfig)?.show_warning_bar === true;

  return (
    <>
      {hasWarningBar && <WarningBar />}
      <Slides
        // Other slides start anew with the first one.
        key={`${footfallSlide?.image} ${heroImages.length}`}
        slides={footfallSlide ? [footfallSlide, ...heroImages] : heroImages}
        short={short}
      />
    </>
  );
};

const Slides = ({ slides, short }: { slides: HeroImage[]; short: boolean }) => {
  const window = useWindowDimensions();
  const logo = useAppSelector(NavSelectors.mainHeaderLogoUrl);
  // Starts at 0, like a new carousel. The key that HeroSlider sets mounts this component anew,
  // which brings the index back: from no pictures to three, the key's count goes from 0 to 3.
  const [activeBar, setActiveBar] = useState(0);
  // The same margin stands in `styles.box`, so a page is as wide as the box. A window 400 wide
  // gives a box of 368 by 220 and a logo of 180.
  const width = window.width - 2 * sideMargin;
  const height = 0.55 * window.width;
  const logoSide = 0.45 * window.width;

  // One slide needs no bars, three get three, and none gets a single active bar through
  // `Math.max`. The indicator keeps its height of 15 in each case.
  return (
    <>
      <View style={[styles.box, { height }]}>
        {slides.length > 0 ? (
          <SelfTurningCarousel
            data={slides}
            renderItem={(slide) => <HeroSliderItem item={slide} short={short} />}
            keyExtractor={({ id }) => String(id)}
            width={width}
            height={height}
            onIndexChange={setActiveBar}
          />
        ) : (
          <AppImage source={logo} style={{ width: logoSide, height: logoSide }} />
        )}
      </View>
      <View style={styles.indicator}>
        {slides.length !== 1 &&
          Array.from({ length: Math.max(slides.length, 1) }, (_, index) => (
            <View key={index} style={[styles.bar, index === activeBar && styles.activeBar]} />
          ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    marginTop: 16,
    marginHorizontal: sideMargin,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.mercury2,
  },
  indicator: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 8, height: 15 },
  bar: { width: 20, height: 2, backgroundColor: Colors.gray20, opacity: 0.4 },
  activeBar: { width: 40, backgroundColor: Colors.gray90, opacity: 1 },
});
