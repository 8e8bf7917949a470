/*
 * Draws a product as a bordered row with picture, title, store name and arrow, and opens its page
 * in the web view when pressed. The press dispatches a task that builds the address from the
 * remote configuration and the product's own url.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateWebView } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch } from '@/store/hooks';

import type { Product } from '../services/productRecords';

interface ProductListItemProps {
  item: Product;
  style?: StyleProp<ViewStyle>;
}

/** The centre shows its products on pages of its own, under the last part of their addresses. */
const openProduct =
  ({ title, store, url = '' }: Product): StoreTask<void> =>
  (dispatch, getState) => {
    // Read from the state at the moment of the press, so the configuration of that moment counts.
    // Without a productUrl the press does nothing.
    const productUrl = ConfigSelectors.globalSearchConfig(getState())?.productUrl;
    if (!productUrl) return;
    // "shop/items/red-shoe" gives "red-shoe". Without a slash lastIndexOf gives -1, so the slice
    // starts at 0 and keeps the whole text; a missing url gives an empty page name.
    const page = url.slice(url.lastIndexOf('/') + 1);
    dispatch(navigateWebView({ url: productUrl + page, title: `${title} | ${store}` }));
  };

/**
 * The memo compares props shallowly: a row is drawn again when item or style is another object, so
 * a style built inline by the parent would defeat it.
 */
export const ProductListItem = memo(({ item, style }: ProductListItemProps) => {
  const dispatch = useAppDispatch();
  return (
    <PressArea onPress={() => dispatch(openProduct(item))} style={[styles.row, style]}>
      <AppImage source={item.image} recyclingKey={item.id} fit="cover" priority="high" style={styles.picture} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.title}>
          {item.title}
        </AppText>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.store}>
          {item.store}
        </AppText>
      </View>
      <AppImage source={Images.icArrowForward} tintColor={Colors.gray100} style={styles.arrow} />
    </PressArea>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  picture: { width: 52, height: 52, borderRadius: 4 },
  texts: { flex: 1 },
  title: { ...textStyles.name, textTransform: 'capitalize' },
  store: { ...textStyles.caption, textTransform: 'capitalize' },
  arrow: { width: 20, height: 20 },
});
