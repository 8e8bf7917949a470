import * as measuring from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import type { View } from 'react-native';

import './lateRowSizes';

export { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';

/*
 * A browser takes the screens behind the one in view out of the layout. The lists on them would find that their rows
 * have no height, and draw all of them to fill the screen; so what is hidden keeps the size that it had.
 */

const isHidden = (view: View) => (view as unknown as Element).getClientRects().length === 0;

const keepWhileHidden = <Rest extends unknown[], Layout>(measure: (view: View, ...rest: Rest) => Layout) => {
  const sizes = new WeakMap<View, Layout>();
  return (view: View, ...rest: Rest): Layout => {
    const size = (isHidden(view) ? sizes.get(view) : undefined) ?? measure(view, ...rest);
    sizes.set(view, size);
    return size;
  };
};

const { measureParentSize, measureFirstChildLayout, measureItemLayout } = measuring;

Object.assign(measuring, {
  measureParentSize: keepWhileHidden(measureParentSize),
  measureFirstChildLayout: keepWhileHidden(measureFirstChildLayout),
  // A row that comes while it cannot be seen is as high as the list expects.
  measureItemLayout: (...[row, known]: Parameters<typeof measureItemLayout>) =>
    known && isHidden(row) ? known : measureItemLayout(row, known),
});
