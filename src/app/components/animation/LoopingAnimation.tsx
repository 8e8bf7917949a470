import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { useStandsStill } from '@/components/animation/useStandsStill';

export interface LoopingAnimationProps {
  /** One of `Animations`. */
  source: AnimationObject;
  /** Gives the size; the animation is shown whole. */
  style?: StyleProp<ViewStyle>;
}

/** Every animation rests in the middle of its loop: there it shows the whole picture. */
const RESTING_PROGRESS = 0.5;

/** An animation that starts at once and loops for as long as it is shown. */
export const LoopingAnimation = ({ source, style }: LoopingAnimationProps) =>
  useStandsStill() ? (
    <LottieView key="still" progress={RESTING_PROGRESS} source={source} style={style} />
  ) : (
    <LottieView key="moving" autoPlay loop source={source} style={style} />
  );
