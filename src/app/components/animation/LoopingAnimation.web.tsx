import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useStandsStill } from '@/components/animation/useStandsStill';

import type { LoopingAnimationProps } from './LoopingAnimation';

/** The browser's player is loaded with the first animation, from the app itself. */
export const LoopingAnimation = ({ source, style }: LoopingAnimationProps) => {
  const container = useRef<View>(null);
  const standsStill = useStandsStill();

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isShown = true;
    const play = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      if (isShown && container.current) {
        animation = player.loadAnimation({
          container: container.current as unknown as Element,
          renderer: 'svg',
          loop: !standsStill,
          autoplay: !standsStill,
          // The player writes into the document that it is given.
          animationData: structuredClone(source),
        });
        if (standsStill) animation.goToAndStop(animation.totalFrames / 2, true);
      }
    };
    // Without a network the player may be out of reach; its place stays empty.
    play().catch(() => undefined);
    return () => {
      isShown = false;
      animation?.destroy();
    };
  }, [source, standsStill]);

  return <View ref={container} style={style} />;
};
