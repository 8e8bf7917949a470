import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LoopingAnimationProps {
  /** One of `Animations`. */
  source: AnimationObject;
  /** Gives the size; the animation is shown whole. */
  style?: StyleProp<ViewStyle>;
}

/** An animation that starts at once and loops for as long as it is shown. */
export const LoopingAnimation = ({ source, style }: LoopingAnimationProps) => (
  <LottieView autoPlay loop source={source} style={style} />
);
