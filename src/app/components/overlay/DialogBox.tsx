import { type Ref, useContext, useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

import { HeadingsContext } from '@/components/overlay/headings';

const never = () => () => undefined;
const noTitle = () => undefined;

/** What a screen reader takes for a dialog, named after the first heading in it. */
export const DialogBox = (props: ViewProps & { ref?: Ref<View> }) => {
  const headings = useContext(HeadingsContext);
  const getTitle = headings?.getTitle ?? noTitle;
  const title = useSyncExternalStore(headings?.subscribe ?? never, getTitle, getTitle);
  return (
    <View
      accessibilityViewIsModal
      aria-label={title?.words}
      aria-labelledby={title?.id}
      aria-modal
      role="dialog"
      {...props}
    />
  );
};
