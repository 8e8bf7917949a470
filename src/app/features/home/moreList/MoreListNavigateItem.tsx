/*
 * Connects an entry to the navigation inside the app: a press dispatches its target and optional
 * parameters, while MoreListRow draws it.
 */
import { StyleSheet } from 'react-native';

import { handleFirebaseNavigateAction } from '@/navigation/bannerActions';
import { useAppDispatch } from '@/store/hooks';

import { MoreListRow } from './MoreListRow';
import type { NavigateItem } from './moreListItem';

export const MoreListNavigateItem = ({ item }: { item: NavigateItem }) => {
  const dispatch = useAppDispatch();
  const open = () => {
    // An entry without content stays visible, but a press does nothing.
    if (item.content) dispatch(handleFirebaseNavigateAction(item.content.navigate_to, item.content.params));
  };

  return <MoreListRow item={item} onPress={open} style={styles.row} />;
};

const styles = StyleSheet.create({
  row: { paddingVertical: 26 },
});
