import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { LongList } from "./LongList";

const onLoadMore = jest.fn();
const createList = (length: number, isLoading = false) => (
  <LongList
    testID="list"
    rows={Array.from({ length }, (_, index) => `${index}`)}
    result={{ loader: isLoading }}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Text>{item}</Text>}
    emptyState={<Text>Nothing</Text>}
    onLoadMore={onLoadMore}
  />
);
/** Simulates the layout events of a list. `contentHeight` is the total height of the rendered rows. */
const simulateLayout = (contentHeight: number) => {
  const view = screen.getByTestId("list");
  fireEvent(view, "layout", { nativeEvent: { layout: { height: 700, width: 390 } } });
  fireEvent(view, "contentSizeChange", 390, contentHeight);
};

test("loads the next page once the rows are known not to fill the screen, and immediately after an empty page", () => {
  const { rerender } = render(createList(0, true));
  simulateLayout(700);
  rerender(createList(50));
  simulateLayout(1000); // `FlatList` renders ten rows first
  expect(onLoadMore).not.toHaveBeenCalled();

  rerender(createList(5, true));
  rerender(createList(5));
  expect(onLoadMore).not.toHaveBeenCalled();
  simulateLayout(500);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  rerender(createList(5, true));
  rerender(createList(5));
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});
