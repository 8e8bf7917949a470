import { IOSKeyboardSpacer } from '@/components/screen/IOSKeyboardSpacer';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { IS_IOS } from '@/constants/platform';

/** Keeps a screen's column over the iOS keyboard while the screen has the focus. */
export const NavigationAwareIOSKeyboardSpacer = () => (IS_IOS ? <FocusedSpacer /> : null);

const FocusedSpacer = () => <IOSKeyboardSpacer isActive={useHasFocus()} />;
