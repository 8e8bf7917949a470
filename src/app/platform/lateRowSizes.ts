import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

/*
 * A row can tell its size when a filter has just taken it away. The list looks up its place then, and fails when the
 * list has become too short for it; so what is not there has no size.
 */

RecyclerViewManager.prototype.getLayout = function (index) {
  return this.tryGetLayout(index) ?? { x: 0, y: 0, width: 0, height: 0 };
};
