import { createOptimisticUpdate } from "./createOptimisticUpdate";

const settled = () => new Promise<void>((resolve) => setImmediate(resolve));

/** A bookmark whose writes wait to be answered. */
function bookmark() {
  const shown: boolean[] = [];
  const sent: { value: boolean; answer(isTaken: boolean): void }[] = [];
  const change = createOptimisticUpdate<string, boolean>({
    show: (_, value) => void shown.push(value),
    write: (_, value) => new Promise((answer) => sent.push({ value, answer })),
  });
  return { shown, sent, ask: (wanted: boolean) => change("a", false, wanted) };
}

test("quick taps end as the last one asked, without a write too many", async () => {
  const { sent, ask } = bookmark();
  void ask(true);
  void ask(false);
  const last = ask(true);
  sent[0]?.answer(true);
  expect([await last, sent.length]).toEqual([true, 1]);

  void ask(true);
  const off = ask(false);
  sent[1]?.answer(true);
  await settled();
  expect(sent[2]?.value).toBe(false);
  sent[2]?.answer(true);
  expect(await off).toBe(true);
});

test("a refused change is taken back, to what the service holds", async () => {
  const { shown, sent, ask } = bookmark();
  const first = ask(true);
  sent[0]?.answer(false);
  expect([await first, shown]).toEqual([false, [true, false]]);
});
