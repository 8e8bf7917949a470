import { View, type ViewStyle } from 'react-native';

import { FINGER_SIZE, type PressReachProps } from '@/components/buttons/pressReachSize';

const getInset = (gap = FINGER_SIZE) => `min(0px, max((100% - ${FINGER_SIZE}px) / 2, ${-gap / 2}px))`;

/** The browser knows no `hitSlop`, but works the reach out by itself, without measuring. */
export const PressReach = ({ gapX, gapY }: PressReachProps) => {
  const x = getInset(gapX);
  const y = getInset(gapY);
  const style = { position: 'absolute', left: x, right: x, top: y, bottom: y } as unknown as ViewStyle;
  return <View {...marked} style={style} />;
};

/** Journeys look for it to find out whether one thing to press covers another. */
const marked = { dataSet: { reach: '' } };
