/*
 * Renders three rows, shortens the list to one, and then lets the row that has gone report its
 * height.
 */
import { act, render } from '@testing-library/react-native';
import { Text, View, type LayoutChangeEvent } from 'react-native';

import { FlashList } from './FlashList';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('~/src/testing/listSizes').measureLayoutWithRowsOf(50),
);

type Report = (event: LayoutChangeEvent) => void;

test('a row may tell its size when the list has become shorter', async () => {
  const reports: Report[] = [];
  const Row = ({ index, onLayout, ...props }: { index: number; onLayout: Report }) => {
    // Kept by index, outside the component, so that the callback can still be called when its row
    // is gone.
    reports[index] = onLayout;
    return <View {...props} />;
  };
  const renderList = (data: string[]) => (
    <FlashList CellRendererComponent={Row} data={data} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = await render(renderList(['Autumn', 'Winter', 'Spring']));
  const [, , reportLast] = reports;
  await rerender(renderList(['Autumn']));
  // Nothing is expected afterwards: the test passes if a report for index 2 throws nothing while
  // the list holds one item.
  await act(async () => reportLast({ nativeEvent: { layout: { height: 70 } } } as LayoutChangeEvent));
});
