/*
 * Builds the lists of both article collections from one component. The type picks a record from
 * `articleKinds`, which supplies the header, the requests and the loading types, while the shared
 * list decides when to fetch a page or the categories.
 */
import { StyleSheet, View } from 'react-native';

import { type ArticleType, ArticleTypes } from '@/constants/content';
import { ArticlesList } from '@/features/content/components/ArticlesList';
import { fetchArticleCategories, fetchArticles } from '@/features/content/store/fetchArticles';
import { useExclusiveChannel } from '@/features/exclusiveContent/services/useExclusiveChannel';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { articleKinds } from '../services/articleKinds';
import type { Article } from '../services/articleRecords';
import { ArticleListItem } from './ArticleListItem';
import { ARTICLE_LIST_ITEM_SEPARATOR_HEIGHT } from './articleListItemSizes';

interface ArticleListProps {
  withNavHeaderBar: boolean;
  /** Shows only what belongs to this channel. */
  exclusiveChannelId?: string | number;
}

/**
 * The id in the props names an exclusive channel, not the number the request needs. That is read
 * from the channel's field for this kind: with `fashion_articles_channel_id: 12`, the fashion list
 * asks for 12. With no channel found, undefined is passed on.
 */
const ArticlesOfKind = ({ type, withNavHeaderBar, exclusiveChannelId }: ArticleListProps & { type: ArticleType }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const kind = articleKinds[type];
  const channel = useExclusiveChannel(exclusiveChannelId)?.[kind.channelField];

  return (
    <ArticlesList<Article>
      withNavHeaderBar={withNavHeaderBar}
      header={text(kind.headerKey)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ArticleListItem item={item} type={type} />}
      ItemSeparatorComponent={Separator}
      fetch={(page, categories) =>
        dispatch(fetchArticles(kind.fetchArticles, kind.listLoadingType, page, categories, channel))
      }
      fetchCategories={() => dispatch(fetchArticleCategories(kind.fetchCategories, kind.categoriesLoadingType))}
    />
  );
};

/**
 * Stands outside the component to keep its identity; one created during rendering would be mounted
 * anew each time.
 */
const Separator = () => <View style={styles.separator} />;

export const LifestyleArticlesList = (props: ArticleListProps) => (
  <ArticlesOfKind type={ArticleTypes.LIFESTYLE} {...props} />
);

export const FashionArticlesList = (props: ArticleListProps) => (
  <ArticlesOfKind type={ArticleTypes.FASHION} {...props} />
);

const styles = StyleSheet.create({
  separator: { height: ARTICLE_LIST_ITEM_SEPARATOR_HEIGHT },
});
