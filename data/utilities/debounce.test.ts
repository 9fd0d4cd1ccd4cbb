import { debounce } from "./debounce";

test("calls back once after a burst, and every 200 ms during a long one", async () => {
  jest.useFakeTimers();
  const callback = jest.fn();
  const debounced = debounce(callback, 100, 200);
  for (let count = 0; count < 10; count++) {
    debounced();
    jest.advanceTimersByTime(5);
  }
  jest.advanceTimersByTime(94);
  expect(callback).toHaveBeenCalledTimes(0);
  jest.advanceTimersByTime(1);
  expect(callback).toHaveBeenCalledTimes(1);

  for (let count = 0; count < 20; count++) {
    debounced();
    jest.advanceTimersByTime(50);
  }
  expect(callback).toHaveBeenCalledTimes(1 + 5);
});
