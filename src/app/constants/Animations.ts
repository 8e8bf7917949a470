import type { AnimationObject } from 'lottie-react-native';

/** Animation documents of the result screens, drawn by `LoopingAnimation` (components/animation). */
export const Animations: Readonly<
  Record<'confetti' | 'clock' | 'at' | 'check' | 'error' | 'santaClaus' | 'giftCard', AnimationObject>
> = {
  confetti: require('../../../assets/animations/confetti.json'),
  clock: require('../../../assets/animations/clock.json'),
  at: require('../../../assets/animations/at.json'),
  check: require('../../../assets/animations/check.json'),
  error: require('../../../assets/animations/error.json'),
  santaClaus: require('../../../assets/animations/santaClaus.json'),
  giftCard: require('../../../assets/animations/giftCard.json'),
};
