import { createOptimisticUpdate } from "./createOptimisticUpdate";

const flushPromises = () => new Promise<void>((resolve) => setImmediate(resolve));

/** A bookmark whose writes wait to be answered. */
function createBookmarkToggle() {
  const shownValues: boolean[] = [];
  const writes: { value: boolean; answer(isTaken: boolean): void }[] = [];
  const change = createOptimisticUpdate<string, boolean>({
    show: (_, value) => void shownValues.push(value),
    write: (_, value) => new Promise((answer) => writes.push({ value, answer })),
  });
  return { shownValues, writes, ask: (wanted: boolean) => change("a", false, wanted) };
}

test("quick taps end as the last one asked, without a write too many", async () => {
  const { writes, ask } = createBookmarkToggle();
  void ask(true);
  void ask(false);
  const last = ask(true);
  writes[0]?.answer(true);
  expect([await last, writes.length]).toEqual([true, 1]);

  void ask(true);
  const off = ask(false);
  writes[1]?.answer(true);
  await flushPromises();
  expect(writes[2]?.value).toBe(false);
  writes[2]?.answer(true);
  expect(await off).toBe(true);
});

test("a refused change is taken back, to what the service holds", async () => {
  const { shownValues, writes, ask } = createBookmarkToggle();
  const first = ask(true);
  writes[0]?.answer(false);
  expect([await first, shownValues]).toEqual([false, [true, false]]);
});
