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
    const play = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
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
    };
    // Without a network the player may be out of reach; its place stays empty.
    play().catch(() => undefined);
    return () => {
      isShown = false;
      animation?.destroy();
    };
  }, [source]);

  return <View ref={container} style={style} />;
};
