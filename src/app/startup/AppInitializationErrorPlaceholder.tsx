/*
 * Messages that stand in for the app when it cannot open, and the choice between them by the error
 * value. The caller's props are spread last, so they win over the words and the button action set
 * here.
 */
import { ErrorPlaceholder, type ErrorPlaceholderProps } from '@/components/placeholders/ErrorPlaceholder';
import { ownWords } from '@/constants/ownWords';
import { IS_IOS } from '@/constants/platform';
import { openLink } from '@/services/links';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { AppInitializationError } from './AppInitializationError';

export const OutdatedVersionPlaceholder = (props: ErrorPlaceholderProps) => {
  const text = useText();
  const general = useAppSelector(ConfigSelectors.generalConfig);
  // The general section can be missing, and the link is then undefined.
  const storeLink = IS_IOS ? general?.ios_app_store_link : general?.android_play_store_link;

  return (
    <ErrorPlaceholder
      description={text('outdated_version_placeholder_description_label')}
      buttonLabel={text('outdated_version_placeholder_button')}
      onButtonPress={() => {
        // Without a link for this platform the press does nothing.
        if (storeLink) void openLink(storeLink);
      }}
      {...props}
    />
  );
};

/**
 * `useText` gives an empty text, not undefined, for what the configuration lacks, hence `||`:
 * built-in words remain when no configuration arrived.
 */
export const StartupErrorPlaceholder = (props: ErrorPlaceholderProps) => {
  const text = useText();
  return (
    <ErrorPlaceholder
      description={text('startup_error_placeholder_description_label') || ownWords.startFailed}
      {...props}
    />
  );
};

/** Why the app did not open, in place of the navigator. */
export const AppInitializationErrorPlaceholder = ({ error }: { error: AppInitializationError }) =>
  error === AppInitializationError.OUTDATED_VERSION ? <OutdatedVersionPlaceholder /> : <StartupErrorPlaceholder />;
