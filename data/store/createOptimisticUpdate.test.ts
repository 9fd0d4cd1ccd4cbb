import { createOptimisticUpdate } from "./createOptimisticUpdate";

const flushPromises = () => new Promise<void>((resolve) => setImmediate(resolve));

/** A bookmark whose requests stay pending until `respond` is called. */
function createBookmarkToggle() {
  const shownValues: boolean[] = [];
  const writes: { value: boolean; respond(isAccepted: boolean): void }[] = [];
  const update = createOptimisticUpdate<string, boolean>({
    showValue: (_, value) => void shownValues.push(value),
    sendValue: (_, value) => new Promise((respond) => writes.push({ value, respond })),
  });
  return { shownValues, writes, toggle: (value: boolean) => update("a", false, value) };
}

test("sends only the last of several quick taps, and only if it changes the value", async () => {
  const { writes, toggle } = createBookmarkToggle();
  void toggle(true);
  void toggle(false);
  const thirdToggle = toggle(true);
  writes[0]?.respond(true);
  expect([await thirdToggle, writes.length]).toEqual([true, 1]);

  void toggle(true);
  const fifthToggle = toggle(false);
  writes[1]?.respond(true);
  await flushPromises();
  expect(writes[2]?.value).toBe(false);
  writes[2]?.respond(true);
  expect(await fifthToggle).toBe(true);
});

test("rolls back to the confirmed value when a request fails", async () => {
  const { shownValues, writes, toggle } = createBookmarkToggle();
  const result = toggle(true);
  writes[0]?.respond(false);
  expect([await result, shownValues]).toEqual([false, [true, false]]);
});
