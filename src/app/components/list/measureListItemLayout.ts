/** Where a row of a list with rows of one length stands, so that the list need not measure it. */
export const measureListItemLayout = (rowLength: number, separatorLength = 0, index: number) => ({
  length: rowLength,
  offset: (rowLength + separatorLength) * index,
  index,
});
