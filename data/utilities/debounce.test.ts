import { debounce } from "./debounce";

test("one call after a burst, and one every 200 ms while it does not end", async () => {
  jest.useFakeTimers();
  const tell = jest.fn();
  const change = debounce(tell, 100, 200);
  for (let count = 0; count < 10; count++) {
    change();
    jest.advanceTimersByTime(5);
  }
  jest.advanceTimersByTime(94);
  expect(tell).toHaveBeenCalledTimes(0);
  jest.advanceTimersByTime(1);
  expect(tell).toHaveBeenCalledTimes(1);

  for (let count = 0; count < 20; count++) {
    change();
    jest.advanceTimersByTime(50);
  }
  expect(tell).toHaveBeenCalledTimes(1 + 5);
});
