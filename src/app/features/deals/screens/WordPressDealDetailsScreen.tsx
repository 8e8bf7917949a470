/*
 * Draws a deal from route parameters that already hold its details, so nothing is fetched here.
 * Picture, categories, title and end are native views; below them a web view loads
 * `webViewContentUrl` inside the same scroll view. The details container gives up its side margins
 * for the web view's sake, and each native row takes them back through `inset`.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { useScreenParams } from '@/navigation/useScreenParams';
import { formatExpiryDate } from '@/services/dates';
import { shareLink } from '@/services/links';

import {
  BaseDealDetailsScreen,
  BaseDealDetailsScreenAdditionalDetailsContainer,
  BaseDealDetailsScreenCategoryAndShareContainer,
  BaseDealDetailsScreenCommonStyles,
  BaseDealDetailsScreenDetailsContainer,
  BaseDealDetailsScreenImage,
  BaseDealDetailsScreenScrollView,
  BaseDealDetailsScreenTitleLabel,
} from '../components/BaseDealDetailsScreen';
import { WordPressDealValidUntilLabel } from '../components/DealValidUntilLabel';
import { WordPressContentWebView } from '../components/WordPressContentWebView';

/** A deal of the centre's site: its head drawn by the app, its text a page of the site. */
const WordPressDealDetailsScreen = () => {
  // No button is fixed below the content here, so the scroll view itself pads for the safe area.
  const { bottom } = useSafeAreaInsets();
  const { data } = useScreenParams<'WordPressDealDetails'>();
  // A deal without a link leaves the press without effect. A failed share is swallowed, so no
  // rejection goes unhandled.
  const share = () => {
    if (data.shareLink) void shareLink(data.shareLink).catch(() => undefined);
  };

  // The same white lies behind the screen, the loading placeholder and the web view, so no other
  // ground shows through while the page loads. In `loadingStyle` it comes last and overrides a
  // background of the placeholder style.
  return (
    <BaseDealDetailsScreen storeName={data.storeName} style={styles.ground}>
      <BaseDealDetailsScreenScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <BaseDealDetailsScreenImage url={data.image} />
        <BaseDealDetailsScreenDetailsContainer style={styles.wide}>
          <BaseDealDetailsScreenCategoryAndShareContainer
            categories={data.formattedCategories}
            onSharePress={share}
            style={styles.inset}
          />
          <BaseDealDetailsScreenTitleLabel style={styles.inset}>{data.title}</BaseDealDetailsScreenTitleLabel>
          <BaseDealDetailsScreenAdditionalDetailsContainer style={styles.inset}>
            <WordPressDealValidUntilLabel
              style={BaseDealDetailsScreenCommonStyles.validUntilLabel}
              useListItemStyle
              value={formatExpiryDate(data.endDate)}
            />
          </BaseDealDetailsScreenAdditionalDetailsContainer>
          <WordPressContentWebView
            contentUrl={data.webViewContentUrl}
            loadingStyle={[loadingPlaceholderStyle, styles.ground]}
            style={styles.ground}
          />
        </BaseDealDetailsScreenDetailsContainer>
      </BaseDealDetailsScreenScrollView>
    </BaseDealDetailsScreen>
  );
};

export default WordPressDealDetailsScreen;

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white1 },
  // The page keeps margins of its own.
  wide: { marginHorizontal: 0, gap: gaps.tight },
  inset: { marginHorizontal: SIDE_MARGIN },
});
