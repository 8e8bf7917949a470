import { View } from 'react-native';
import type { ViewProps } from 'react-native';

/** Where a press on a button leaves the focus in the text field, as it is on phones; browsers need help with it. */
export const PressesKeepFocus = (props: ViewProps) => <View {...props} />;
