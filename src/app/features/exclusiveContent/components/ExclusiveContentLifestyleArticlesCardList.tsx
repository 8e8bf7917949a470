/*
 * Shows a channel's lifestyle articles as a row of cards in which a white text box overlaps the
 * picture. The picture is anchored to the bottom of the card and the box stands at its top left,
 * drawn later and therefore in front. The list component supplies the request, the labels and the
 * card width, and ExclusiveContentCardList handles loading, the empty state and the row itself.
 */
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
import { navigateLifestyleArticlesList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { getExclusiveContentArticleCardWidth } from './cardWidths';
import { ExclusiveContentCardList } from './ExclusiveContentCardList';

/**
 * Shared by the card and the list's place for it. Unlike the picture, it doesn't grow with the
 * window's width.
 */
const EXCLUSIVE_CONTENT_LIFESTYLE_ARTICLES_CARD_LIST_ITEM_HEIGHT = 200;

/**
 * The picture starts 20 from the card's left edge, so its height is worked out from the width less
 * 20: a card 220 wide has a picture 200 wide. That 20 has to match the left offset in the styles,
 * or the picture loses its proportions.
 */
const ExclusiveContentLifestyleArticlesCardListItem = memo(({ item, width }: { item: Article; width: number }) => {
  const dispatch = useAppDispatch();
  return (
    <PressArea
      onPress={() => dispatch(articleActions.navigateArticleDetails(ArticleTypes.LIFESTYLE, item))}
      style={styles.card}
    >
      <AppImage
        source={item.image}
        style={[styles.picture, { height: (width - 20) * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO }]}
      />
      <View style={styles.box}>
        <AppText numberOfLines={1} style={styles.categories}>
          {item.formattedCategories}
        </AppText>
        <AppText numberOfLines={3} style={styles.title}>
          {item.title}
        </AppText>
        <AppText numberOfLines={1} style={styles.date}>
          {item.formattedDate}
        </AppText>
      </View>
    </PressArea>
  );
});

/** The lifestyle articles of a channel. */
export const ExclusiveContentLifestyleArticlesCardList = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Read from the window on each render, so a resized window gives the cards and their pictures
  // new measures.
  const width = getExclusiveContentArticleCardWidth(useWindowDimensions().width);
  // Selects the articles to fetch, and is undefined until the channel is found. Since it is also
  // the contentId, its arrival replaces the list with a new one. The "see all" press passes on the
  // page's channelId, not this id.
  const exclusiveChannel = useExclusiveChannel(channelId)?.lifestyle_articles_channel_id;

  return (
    <ExclusiveContentCardList
      channelId={channelId}
      contentId={exclusiveChannel}
      fetchItems={() =>
        articlesService.fetchLifestyleArticles({
          resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT,
          page: 1,
          exclusiveChannel,
        })
      }
      loadingType={LoadingTypes.FETCH_EXCLUSIVE_CONTENT_LIFESTYLE_ARTICLES_CARD_LIST}
      titleLabel={text('exclusive_content_lifestyle_articles_card_list_section_header_title_label')}
      seeAllLabel={text('exclusive_content_lifestyle_articles_card_list_section_header_see_all_button')}
      onSeeAllPress={() => dispatch(navigateLifestyleArticlesList({ exclusiveChannelId: channelId }))}
      keyExtractor={({ id }) => id}
      renderItem={(item) => <ExclusiveContentLifestyleArticlesCardListItem item={item} width={width} />}
      cardWidth={width}
      height={EXCLUSIVE_CONTENT_LIFESTYLE_ARTICLES_CARD_LIST_ITEM_HEIGHT}
    />
  );
};

/**
 * Inside its padding the box has 140 - 48 = 92 of height. Categories, title and date take 12 + 51
 * + 12 = 75, and the other 17 is split into the two spaces between them. The title's 51 is three
 * lines of 17, kept even for a short title so that the date stands at the same height on all
 * cards.
 */
const styles = StyleSheet.create({
  card: { height: EXCLUSIVE_CONTENT_LIFESTYLE_ARTICLES_CARD_LIST_ITEM_HEIGHT },
  picture: { position: 'absolute', left: 20, right: 0, bottom: 0, backgroundColor: Colors.white1 },
  box: {
    width: 135,
    height: 140,
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 24,
    backgroundColor: Colors.white1,
  },
  categories: {
    ...fonts.lato.bold,
    fontSize: 10,
    lineHeight: 12,
    textTransform: 'uppercase',
    color: Colors.gray70,
  },
  title: { ...fonts.lato.bold, height: 51, fontSize: 16, lineHeight: 17, color: Colors.shark },
  date: { ...fonts.lato.regular, fontSize: 10, lineHeight: 12, textTransform: 'uppercase', color: Colors.gray70 },
});
