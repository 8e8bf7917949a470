/** Nothing has a size in a test, so a list draws the rows that fit into the size that it is told here. */
export const measureLayoutWithRowsOf = (rowHeight: number) => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(700),
    measureFirstChildLayout: size(700),
    measureItemLayout: size(rowHeight),
  };
};
