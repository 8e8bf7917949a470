import { AppText } from '@/components/text/AppText';

import { dialogStyles } from './dialogStyles';

/** The centred title that a dialog is named after. */
export const DialogTitle = ({ children }: { children?: string | null }) =>
  children ? (
    <AppText accessibilityRole="header" style={dialogStyles.title}>
      {children}
    </AppText>
  ) : null;
