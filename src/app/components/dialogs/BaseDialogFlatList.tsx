import { useEffect, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

/** A dialog body that is a list: it takes the height of its rows as far as the dialog has room. */
export const BaseDialogFlatList = <Item,>({ style, ...props }: FlatListProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);

  useEffect(() => {
    list.current?.flashScrollIndicators();
  }, []);

  return <FlatList<Item> ref={list} alwaysBounceVertical={false} style={[styles.body, style]} {...props} />;
};

const styles = StyleSheet.create({
  body: {
    flexGrow: 0,
    flexShrink: 1,
  },
});
