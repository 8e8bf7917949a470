/*
 * Keeps a paged list in one state value and lets an effect do the fetching. `request` says which
 * page of which categories is wanted, `items` what has come so far, and `state` how the asking
 * stands. Handlers never fetch: they replace the list through the functions of `pagedList`, a new
 * `request` starts the effect, and `takePage` works the answer in. The categories that the filter
 * offers are loaded apart from this, once on mounting.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { BaseList } from '@/components/list/BaseList';
import { ProgressCircle } from '@/components/loading/ProgressCircle';
import { AppText } from '@/components/text/AppText';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import type { FlashListProps } from '@/platform/FlashList';
import type { APIResponse } from '@/services/apiResponse';
import { useText } from '@/services/useText';
import type { Category } from '@/store/data/storeRecords';
import { useAppDispatch } from '@/store/hooks';

import { askAgain, askForNextPage, type PagedList, startPagedList, takePage } from '../services/pagedList';

interface ArticlesListProps<Item> extends Pick<
  FlashListProps<Item>,
  'renderItem' | 'ItemSeparatorComponent' | 'contentContainerStyle'
> {
  /** In place of the usual sign that the first page is on its way. */
  renderListLoading?: (isLoadingData: boolean) => ReactNode;
  /** Told when the filter opens and closes. */
  onSearchVisibilityChange?: (isVisible: boolean) => void;
  /** Without the bar there is no filter either. */
  withNavHeaderBar: boolean;
  /** Title of the header bar. */
  header: string;
  /**
   * Serves the rows and `takePage` alike, so an item's key must not depend on the page it came
   * with.
   */
  keyExtractor: (item: Item) => string;
  /** Gives one page, counted from 1, of what belongs to one of the categories; to any when there are none. */
  fetch: (page: number, categoryIds: string[]) => Promise<APIResponse<Item[]>>;
  /** Gives what the filter offers. */
  fetchCategories: () => Promise<APIResponse<Category[]>>;
}

/** The one paged list of posts of the content site, with a filter by category. */
export const ArticlesList = <Item,>({
  withNavHeaderBar,
  header,
  keyExtractor,
  fetch,
  fetchCategories,
  contentContainerStyle,
  ...listProps
}: ArticlesListProps<Item>) => {
  const dispatch = useAppDispatch();
  const [list, setList] = useState<PagedList<Item>>(() => startPagedList());
  // Undefined while the categories load; an empty list once they have come without any or have
  // failed.
  const [filterCategories, setFilterCategories] = useState<Category[]>();
  const { items, request, state } = list;

  // As an effect event it reads the newest `fetch` without being a dependency. A parent that
  // passes a new function with each render therefore does not cause a new fetch.
  const askForPage = useEffectEvent(() =>
    fetch(
      request.page,
      request.categories.map(({ id }) => id),
    ),
  );
  // Works on the list as it is when the answer is taken, not as it was when the page was asked
  // for.
  const takeAnswer = useEffectEvent((answer: APIResponse<Item[]>) =>
    setList((current) => takePage(current, answer, keyExtractor)),
  );
  // `request` is compared by identity: a change that keeps the object asks for nothing, and a new
  // object asks even for the same page. A rejected fetch is turned into a failed answer, so the
  // list does not wait for ever.
  useEffect(() => {
    let isCurrent = true;
    void askForPage()
      .catch(() => ({ isSuccessful: false }))
      .then((answer) => isCurrent && takeAnswer(answer));
    // Runs when another request takes over or the list goes away. An old answer that comes later
    // is dropped; otherwise posts of the former filter could end up in the new list.
    return () => {
      isCurrent = false;
    };
  }, [request]);

  const askForCategories = useEffectEvent(() => fetchCategories());
  useEffect(() => {
    let isCurrent = true;
    // Failure counts as no categories. The value must be set in that case too, as
    // `isLoadingCategories` lasts until it is.
    void askForCategories()
      .catch(() => undefined)
      .then((answer) => isCurrent && setFilterCategories((answer?.isSuccessful && answer.data) || []));
    return () => {
      isCurrent = false;
    };
  }, []);

  // The new list starts only inside the callback, so items and filter stay as they are when the
  // check does not let it run.
  const filterBy = (categories: Category[]) =>
    dispatch(checkNetworkConnection(() => setList(startPagedList(categories))));

  // `listProps` comes first so that the props set here win over it. The large loading sign is for
  // a list without items; once there are some, waiting shows in the footer. The footer appears
  // when more can be asked for or a page after the first was, so a list that ends with page 1 has
  // none, while one that ends with page 3 keeps the empty space.
  return (
    <BaseList
      {...listProps}
      withNavHeaderBar={withNavHeaderBar}
      header={header}
      data={items}
      keyExtractor={keyExtractor}
      contentContainerStyle={[styles.list, contentContainerStyle]}
      isLoadingData={state === 'waiting' && items.length === 0}
      hasFailed={state === 'failed'}
      onRetry={() => setList(askAgain)}
      onEndReached={() => setList(askForNextPage)}
      checkedCategories={request.categories}
      searchCategories={filterCategories}
      isLoadingCategories={!filterCategories}
      onSearchChanged={filterBy}
      ListFooterComponent={
        items.length > 0 && (request.page > 1 || state === 'more') ? (
          <ListEnd state={state} onRetry={() => setList(askAgain)} />
        ) : null
      }
    />
  );
};

interface ListEndProps {
  state: PagedList<unknown>['state'];
  onRetry: () => void;
}

/** Keeps its room once it has shown, so that nothing moves under the visitor's finger. */
const ListEnd = ({ state, onRetry }: ListEndProps) => {
  const text = useText();
  return (
    <View style={styles.end}>
      {(state === 'more' || state === 'waiting') && <ProgressCircle size={CIRCLE_SIZE} />}
      {state === 'failed' && (
        <PressArea onPress={onRetry} style={styles.retry}>
          <AppText style={textStyles.caption}>{text('general_not_loaded_title_label')}</AppText>
          <AppText style={textStyles.link}>{text('no_internet_placeholder_button')}</AppText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * Has to stand above `styles`, which reads it while the module loads. The end of the list is 20 +
 * 32 + 20 = 72 high, whatever it shows.
 */
const CIRCLE_SIZE = 32;

const styles = StyleSheet.create({
  list: { padding: SIDE_MARGIN, paddingBottom: 40 },
  end: { height: 20 + CIRCLE_SIZE + 20, alignItems: 'center', justifyContent: 'center' },
  retry: { alignItems: 'center', gap: 4 },
});
