import { isNewer } from "./isNewer";
import { isCleaningDue } from "./useCleanCache";

test.each([
  ["1.0.3", "1.0.2", true],
  ["1.0.10", "1.0.9", true],
  ["2", "1.9.9", true],
  ["1.0.2", "1.0.2", false],
  ["1.0.2.7", "1.0.2", false],
  ["1.0.9", "1.1", false],
  ["soon", "1.0.2", false],
])("%s in the store, %s on the phone: an update is %s", (published, installed, expected) =>
  expect(isNewer(published, installed)).toBe(expected),
);

test("caches are emptied once a week, and also when the last time can't be told", () => {
  const now = Date.parse("2027-01-08T12:00:00Z");
  const ago = (hours: number) => new Date(now - hours * 3_600_000).toString();
  expect(
    [ago(7 * 24 - 1), ago(7 * 24), ago(-8 * 24), null, "last week"].map((last) => isCleaningDue(last, now)),
  ).toEqual([false, true, true, true, true]);
});
