/*
 * Shows the error placeholder with the offline texts. The caller's props are spread last, so a
 * description or button label among them replaces the default.
 */
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import type { ErrorPlaceholderProps } from '@/components/placeholders/ErrorPlaceholder';
import { useText } from '@/services/useText';

export const NoInternetPlaceHolder = (props: ErrorPlaceholderProps) => {
  const text = useText();
  return (
    <ErrorPlaceholder
      description={text('no_internet_placeholder_description_label')}
      buttonLabel={text('no_internet_placeholder_button')}
      {...props}
    />
  );
};
