import { ErrorPlaceholder, type ErrorPlaceholderProps } from '@/components/placeholders/ErrorPlaceholder';
import { useText } from '@/services/useText';

/** Stands in for a map that could not be loaded. */
export const MapErrorPlaceHolder = (props: ErrorPlaceholderProps) => {
  const text = useText();
  return (
    <ErrorPlaceholder
      description={text('map_screen_error_placeholder_description_label')}
      buttonLabel={text('map_screen_error_placeholder_button')}
      {...props}
    />
  );
};
