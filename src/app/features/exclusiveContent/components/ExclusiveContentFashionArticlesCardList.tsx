/*
 * Shows a channel's fashion articles as a row of cards with the picture on top and the texts
 * below, over a coloured strip at the left edge. One width, worked out from the window, drives the
 * layout: it sets the size of the pictures, the width of the cards and, through the image ratio,
 * the height of the whole row. The shared card list does the loading and calls back here for each
 * card and for the "see all" press.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { ArticleTypes, MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import { ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO } from '@/features/articles/components/articleListItemSizes';
import type { Article } from '@/features/articles/services/articleRecords';
import { articlesService } from '@/features/articles/services/articlesService';
import { articleActions } from '@/features/articles/store/articleActions';
import { navigateFashionArticlesList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { getExclusiveContentArticleCardWidth } from './cardWidths';
import { ExclusiveContentCardList } from './ExclusiveContentCardList';

/**
 * Room for the texts under the picture. The head takes 12 + 13 + 12 = 37 and the title 50,
 * together 87, so 13 is left over. Larger fonts or margins need a larger value here, as the row's
 * height is calculated from it.
 */
const detailsHeight = 100;
/**
 * Pushes the cards below the top of the strip. It is counted in the row's height as well; without
 * that the cards would reach 20 beyond their place.
 */
const topPadding = 20;

/**
 * Memoised on the article and the width, so cards are drawn again when the window changes but not
 * on other renders of the list. An article without categories leaves their text out altogether, so
 * that the row's gap doesn't indent the date.
 */
const ExclusiveContentFashionArticlesCardListItem = memo(({ item, width }: { item: Article; width: number }) => {
  const dispatch = useAppDispatch();
  return (
    <PressArea onPress={() => dispatch(articleActions.navigateArticleDetails(ArticleTypes.FASHION, item))}>
      <AppImage
        source={item.image}
        style={[styles.picture, { width, height: width * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO }]}
      />
      <View style={styles.details}>
        <View style={styles.head}>
          {item.categories.length > 0 && (
            <AppText numberOfLines={1} style={styles.categories}>
              {item.formattedCategories}
            </AppText>
          )}
          <AppText numberOfLines={1} style={styles.date}>
            {item.formattedDate}
          </AppText>
        </View>
        <AppText numberOfLines={2} style={styles.title}>
          {item.title}
        </AppText>
      </View>
    </PressArea>
  );
});

/** The fashion articles of a channel. */
export const ExclusiveContentFashionArticlesCardList = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const width = getExclusiveContentArticleCardWidth(useWindowDimensions().width);
  // The id under which this channel's fashion articles are fetched, undefined until the channel is
  // found. The "see all" list gets the page's channelId instead.
  const exclusiveChannel = useExclusiveChannel(channelId)?.fashion_articles_channel_id;

  return (
    <ExclusiveContentCardList
      channelId={channelId}
      contentId={exclusiveChannel}
      fetchItems={() =>
        articlesService.fetchFashionArticles({
          resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT,
          page: 1,
          exclusiveChannel,
        })
      }
      loadingType={LoadingTypes.FETCH_EXCLUSIVE_CONTENT_FASHION_ARTICLES_CARD_LIST}
      titleLabel={text('exclusive_content_fashion_articles_card_list_section_header_title_label')}
      seeAllLabel={text('exclusive_content_fashion_articles_card_list_section_header_see_all_button')}
      onSeeAllPress={() => dispatch(navigateFashionArticlesList({ exclusiveChannelId: channelId }))}
      keyExtractor={({ id }) => id}
      renderItem={(item) => <ExclusiveContentFashionArticlesCardListItem item={item} width={width} />}
      cardWidth={width}
      height={width * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO + detailsHeight + topPadding}
      rowStyle={styles.row}
      decoration={
        <LinearGradient
          colors={[Colors.twine, Colors.rajah]}
          start={{ x: 1, y: 1 }}
          end={{ x: 0, y: 0 }}
          style={styles.strip}
        />
      }
    />
  );
};

/**
 * The title keeps a height of two lines of 25 even when it fills only one. In the head, the
 * categories may shrink and the date may not, so a long list of categories is cut off and the date
 * stays whole.
 */
const styles = StyleSheet.create({
  row: { paddingTop: topPadding },
  strip: { position: 'absolute', top: 0, left: 0, width: 35, height: 130 },
  picture: { backgroundColor: Colors.white1 },
  details: { height: detailsHeight },
  head: { flexDirection: 'row', gap: 10, marginVertical: 12 },
  categories: {
    ...fonts.lato.bold,
    flexShrink: 1,
    fontSize: 11,
    lineHeight: 13,
    textTransform: 'uppercase',
    color: Colors.porsche,
  },
  date: { ...fonts.lato.regular, fontSize: 11, lineHeight: 13, textTransform: 'uppercase', color: Colors.silver2 },
  title: { ...fonts.lato.regular, height: 50, fontSize: 20, lineHeight: 25, color: Colors.white1 },
});
