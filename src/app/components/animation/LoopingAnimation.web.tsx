import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { LoopingAnimationProps } from './LoopingAnimation';

/** The browser's player is loaded with the first animation, from the app itself. */
export const LoopingAnimation = ({ source, style }: LoopingAnimationProps) => {
  const container = useRef<View>(null);

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isShown = true;
    void import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (isShown && container.current) {
        animation = player.loadAnimation({
          container: container.current as unknown as Element,
          renderer: 'svg',
          loop: true,
          autoplay: true,
          // The player writes into the document that it is given.
          animationData: structuredClone(source),
        });
      }
    });
    return () => {
      isShown = false;
      animation?.destroy();
    };
  }, [source]);

  return <View ref={container} style={style} />;
};
