import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CardRow } from '@/components/list/CardRow';
import { Loading } from '@/components/loading/Loading';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { LoadingKey } from '@/store/loading/loadingTypes';

import { ExclusiveContentEmptySectionView } from './ExclusiveContentEmptySectionView';
import { ExclusiveContentSectionHeader } from './ExclusiveContentSectionHeader';

export interface ExclusiveContentCardListProps<Item> {
  channelId: string | number;
  /** The channel's own id for the kind of content: another one is another list. */
  contentId?: string | number;
  fetchItems: StoreTask<Promise<APIResponse<Item[]>>>;
  loadingType: LoadingKey;
  titleLabel: string;
  seeAllLabel: string;
  /** Gets what the list shows at that moment. */
  onSeeAllPress: (items: Item[]) => void;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, items: Item[]) => ReactNode;
  cardWidth: number;
  /** Of the place for the cards. */
  height: number;
  /** Lays the cards out within their place. */
  rowStyle?: StyleProp<ViewStyle>;
  /** Stands behind the cards. */
  decoration?: ReactNode;
}

/** A kind of content on a channel's dark page: its title, the way to all of it and a row of cards. */
export const ExclusiveContentCardList = <Item,>(props: ExclusiveContentCardListProps<Item>) => (
  <CardList key={`${props.channelId} ${props.contentId}`} {...props} />
);

const CardList = <Item,>({
  channelId,
  fetchItems,
  loadingType,
  titleLabel,
  seeAllLabel,
  onSeeAllPress,
  keyExtractor,
  renderItem,
  cardWidth,
  height,
  rowStyle,
  decoration,
}: ExclusiveContentCardListProps<Item>) => {
  const { data: items = [], isLoading, hasFailed, reload } = useSectionLoad(fetchItems, loadingType, String(channelId));

  return (
    <View style={styles.section}>
      <ExclusiveContentSectionHeader
        titleLabel={titleLabel}
        seeAllLabel={seeAllLabel}
        onSeeAllPress={() => onSeeAllPress(items)}
      />
      <View style={{ height }}>
        {items.length > 0 && (
          <>
            {decoration}
            <CardRow
              data={items}
              keyExtractor={keyExtractor}
              renderItem={(item) => renderItem(item, items)}
              cardWidth={cardWidth}
              contentContainerStyle={rowStyle}
            />
          </>
        )}
        {!isLoading && items.length === 0 && (
          <ExclusiveContentEmptySectionView height={height} hasFailed={hasFailed} onRetry={reload} />
        )}
        <Loading
          show={isLoading}
          animateShowing={false}
          handleAndroidBackPress={false}
          color={Colors.white1}
          unfilledColor={Colors.white1_20Pct}
          style={[loadingPlaceholderStyle, styles.ground]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingBottom: 20, backgroundColor: Colors.shark },
  ground: { backgroundColor: Colors.shark },
});
