import * as measuring from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';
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

/*
 * Keys and screen readers go through the rows as they stand in the page, which is the order in which they were made. So
 * they are sorted, and a row that is out of reach is taken away: made into another one, it would take the focus along.
 * While something is reached by keys, rows stay: without the one that has the focus, the keys would scroll nothing.
 */

/** Not a whole screen, nor the field of a search, which lies outside the list. */
const hasFocusByKeys = () => document.activeElement?.matches(':focus-visible:not(main, input)') === true;

const { sync, getRenderStack } = RenderStackManager.prototype;

Object.assign(RenderStackManager.prototype, {
  sync(this: RenderStackManager, ...rows: Parameters<typeof sync>) {
    Object.assign(this, { disableRecycling: true, maxItemsInRecyclePool: hasFocusByKeys() ? Infinity : 0 });
    sync.apply(this, rows);
  },
  getRenderStack(this: RenderStackManager) {
    return new Map([...getRenderStack.call(this)].sort(([, one], [, other]) => one.index - other.index));
  },
});
