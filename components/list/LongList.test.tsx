import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { LongList } from "./LongList";

const onMore = jest.fn();
const list = (length: number, loader = false) => (
  <LongList
    testID="list"
    rows={Array.from({ length }, (_, index) => `${index}`)}
    result={{ loader }}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Text>{item}</Text>}
    empty={<Text>Nothing</Text>}
    onLoadMore={onMore}
  />
);
/** What a phone tells once the rows that are drawn by then have their place. */
const place = (filled: number) => {
  const view = screen.getByTestId("list");
  fireEvent(view, "layout", { nativeEvent: { layout: { height: 700, width: 390 } } });
  fireEvent(view, "contentSizeChange", 390, filled);
};

test("asks on when its rows are known to leave room, and at once when a page has brought none to show", () => {
  const { rerender } = render(list(0, true));
  place(700);
  rerender(list(50));
  place(1000); // the first ten
  expect(onMore).not.toHaveBeenCalled();

  rerender(list(5, true));
  rerender(list(5));
  expect(onMore).not.toHaveBeenCalled();
  place(500);
  expect(onMore).toHaveBeenCalledTimes(1);
  rerender(list(5, true));
  rerender(list(5));
  expect(onMore).toHaveBeenCalledTimes(2);
});
