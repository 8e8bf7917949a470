/*
 * Draws one article as a row and hands a tap on to the store action that opens its details. The
 * texts and the exclusive mark come ready from the mapped article, so nothing is formatted here.
 * Whether a guest may go on is settled by the action, not by the row.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import type { ArticleType } from '@/constants/content';
import { textStyles } from '@/constants/textStyles';
import { ExclusiveContentIcon } from '@/features/exclusiveContent/components/ExclusiveContentIcon';
import { useAppDispatch } from '@/store/hooks';

import type { Article } from '../services/articleRecords';
import { articleActions } from '../store/articleActions';
import { ARTICLE_LIST_ITEM_HEIGHT, ARTICLE_LIST_ITEM_IMAGE_WIDTH } from './articleListItemSizes';

/**
 * The row is memoized and compares these props by identity: a style object built anew on each
 * render would make it draw again each time.
 */
interface ArticleListItemProps {
  item: Article;
  /**
   * The article itself does not tell its collection, and ids are looked up per collection, so the
   * list has to pass the matching type.
   */
  type: ArticleType;
  style?: StyleProp<ViewStyle>;
}

/** An article's row: its picture, its categories and its title. */
export const ArticleListItem = memo(({ item, type, style }: ArticleListItemProps) => {
  const dispatch = useAppDispatch();

  return (
    <PressArea onPress={() => dispatch(articleActions.navigateArticleDetails(type, item))} style={[styles.row, style]}>
      <View>
        <AppImage source={item.image} recyclingKey={item.id} style={styles.picture} />
        {item.isExclusive && <ExclusiveContentIcon style={styles.crown} />}
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.categories}>
          {item.formattedCategories}
        </AppText>
        <AppText numberOfLines={2} ellipsizeMode="tail" style={textStyles.name}>
          {item.title}
        </AppText>
      </View>
    </PressArea>
  );
});

/**
 * Row and picture share one height, about 65.4 (125 × 0.523287671), so the category line and up to
 * two title lines have to fit into it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ARTICLE_LIST_ITEM_HEIGHT },
  picture: { width: ARTICLE_LIST_ITEM_IMAGE_WIDTH, height: ARTICLE_LIST_ITEM_HEIGHT, borderRadius: 8 },
  crown: { position: 'absolute', top: 8, left: 8 },
  texts: { flex: 1, justifyContent: 'space-evenly', marginLeft: 10 },
  categories: { ...textStyles.badge, textTransform: 'uppercase', color: Colors.gray70 },
});
