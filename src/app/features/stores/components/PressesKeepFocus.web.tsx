import type { MouseEvent } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';

/** A browser moves the focus before the press counts; a field that closes then takes the button away from under it. */
const keepFocus = (event: MouseEvent) => {
  if ((event.target as Element).closest('[role="button"]')) {
    event.preventDefault();
  }
};

const mouse = { onMouseDown: keepFocus };

export const PressesKeepFocus = (props: ViewProps) => <View {...props} {...mouse} />;
