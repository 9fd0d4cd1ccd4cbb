import { renderHook } from "@testing-library/react-native";

import { useRelativeDate } from "./useRelativeDate";

test("returns the same text if React reads it again while a new minute begins", () => {
  const logError = jest.spyOn(console, "error").mockImplementation(() => undefined);
  const startTime = Date.now();
  let minutes = 0;
  jest.spyOn(Date, "now").mockImplementation(() => startTime + 60_000 * minutes++);
  renderHook(() => useRelativeDate(startTime));
  expect(logError).not.toHaveBeenCalled();
});
