/*
 * Draws a fashion article as a card: picture on top, then a text block with categories, date and
 * title, and a badge over the picture for exclusive content. Pressing it opens the article's
 * details. The width comes from the parent and the heights follow from it and from a fixed text
 * block, so the parent can work out the space for a card before anything is laid out.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { ArticleTypes } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import { ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO } from '@/features/articles/components/articleListItemSizes';
import type { Article } from '@/features/articles/services/articleRecords';
import { articleActions } from '@/features/articles/store/articleActions';
import { ExclusiveContentBadge } from '@/features/exclusiveContent/components/ExclusiveContentBadge';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * Exported because the parent adds it to the picture's height to reserve room for the pile. A
 * change here therefore changes the height of the whole section.
 */
export const FASHION_ARTICLE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT = 128;

interface FashionArticleCardListItemProps {
  item: Article;
  /**
   * Also sets the picture's height, through the shared ratio.
   */
  width: number;
}

/** A card of the fashion magazine's pile. */
export const FashionArticleCardListItem = memo(({ item, width }: FashionArticleCardListItemProps) => {
  const dispatch = useAppDispatch();
  // The colour of the categories comes from the theme in the configuration, so it can't be part of
  // the static styles below.
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);

  return (
    <PressArea
      onPress={() => dispatch(articleActions.navigateArticleDetails(ArticleTypes.FASHION, item))}
      style={[styles.card, { width }]}
    >
      <AppImage source={item.image} style={{ width, height: width * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO }} />
      {item.isExclusive && <ExclusiveContentBadge rounded style={styles.badge} />}
      <View style={styles.texts}>
        <View style={styles.head}>
          {item.categories.length > 0 && (
            <AppText numberOfLines={1} ellipsizeMode="tail" style={[styles.categories, { color: actionColor }]}>
              {item.formattedCategories}
            </AppText>
          )}
          <AppText numberOfLines={1} style={styles.date}>
            {item.formattedDate}
          </AppText>
        </View>
        <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
          {item.title}
        </AppText>
      </View>
    </PressArea>
  );
});

/**
 * The hidden overflow clips the picture to the rounded corners. In the head, categories may shrink
 * and the date may not, so a long list of categories is cut and the date stays whole. The title's
 * height of 62 is two lines of 31, so a title of one line takes the same space. Of the block's 128
 * points, 20 go to padding and 75 to head and title; the remaining 33 are spread evenly.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.gray20,
    backgroundColor: Colors.white1,
  },
  badge: { position: 'absolute', top: 12, left: 15 },
  texts: {
    height: FASHION_ARTICLE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT,
    justifyContent: 'space-evenly',
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: Colors.alabaster,
  },
  head: { flexDirection: 'row' },
  categories: {
    ...fonts.lato.bold,
    flexShrink: 1,
    marginRight: 10,
    fontSize: 11,
    lineHeight: 13,
    textTransform: 'uppercase',
  },
  date: {
    ...fonts.lato.regular,
    flexShrink: 0,
    fontSize: 10.71,
    lineHeight: 13,
    textTransform: 'uppercase',
    color: Colors.gray70,
  },
  title: { ...fonts.oswald.light, height: 62, fontSize: 26, lineHeight: 31, color: Colors.mineShaft1 },
});
