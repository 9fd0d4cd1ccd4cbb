import { formatDate, formatDateWithGivenFormat, formatLiveBlogDate } from "./dates";
import { formatDuration, formatTime } from "./durations";
import { numberFormatter, numberFormatterByIndianUnits } from "./numbers";
import { isHtml, trimStrings } from "./texts";

const now = new Date(2024, 5, 15, 18, 30).getTime();
const toTimestamp = (year: number, month: number, day: number, hour = 12) =>
  new Date(year, month - 1, day, hour).getTime();

test.each([
  [toTimestamp(2024, 6, 15, 15), "4 hours ago", "4 hours ago"],
  [now + 7 * 60_000, "a few seconds ago", "a few seconds ago"],
  [toTimestamp(2024, 6, 14, 23), "Yesterday", "Yesterday"],
  [toTimestamp(2024, 6, 16), "Jun 16", "16 Jun, 2024"],
  [toTimestamp(2024, 3, 5), "Mar 05", "05 Mar, 2024"],
  [toTimestamp(2023, 3, 5), "05 Mar, 2023", "05 Mar, 2023"],
  ["2023-03-05", "05 Mar, 2023", "05 Mar, 2023"],
  [new Date(toTimestamp(2023, 3, 5)).toISOString(), "05 Mar, 2023", "05 Mar, 2023"],
  [null, null, null],
  ["no date", null, null],
])("formats the date %s as %s, in full as %s", (date, shortDate, fullDate) => {
  expect(formatDate(date, false, now)).toBe(shortDate);
  expect(formatDate(date, true, now)).toBe(fullDate);
});

test("recognises yesterday across New Year", () => {
  expect(formatDate(toTimestamp(2023, 12, 31), false, toTimestamp(2024, 1, 1, 1))).toBe("Yesterday");
});

test.each([
  [{ date: toTimestamp(2023, 3, 5), format: "MMM DD, YY" }, "Mar 05, 23"],
  [{ date: toTimestamp(2023, 3, 5) }, "Mar 05, 2023"],
  [{ date: toTimestamp(2023, 3, 5), format: "" }, "05 Mar, 2023"],
  [{ date: toTimestamp(2024, 3, 5), format: "MMM DD, YY", showTodayText: true }, "Mar 05"],
  [{ date: toTimestamp(2024, 6, 15) }, "Jun 15"],
  [{ date: toTimestamp(2024, 6, 15, 18), showTodayText: true }, "30 minutes ago"],
  [{ date: now + 2000, showTodayText: true }, "a few seconds ago"],
  [{}, null],
])("formats %j as %s", (options, text) => {
  expect(formatDateWithGivenFormat(options, now)).toBe(text);
});

test("shows the date of live blog updates only for other days", () => {
  expect(formatLiveBlogDate(toTimestamp(2024, 6, 15, 15), now)).toEqual({
    formatedTime: "03:00 PM",
    formatedDate: "15 Jun, 2024",
    showDate: false,
  });
  expect(formatLiveBlogDate(toTimestamp(2024, 6, 14, 0), now)).toEqual({
    formatedTime: "12:00 AM",
    formatedDate: "14 Jun, 2024",
    showDate: true,
  });
  expect(formatLiveBlogDate(null, now)).toEqual({ formatedTime: "", formatedDate: "", showDate: true });
});

test.each([
  [0, null],
  [65_000, "01:05"],
  [3_599_999, "59:59"],
  [3_600_000, "01:00:00"],
  [-1000, null],
])("formats %s milliseconds as %s", (time, text) => expect(formatTime(time)).toBe(text));

test.each([
  [0, ""],
  [45, "00m 45s"],
  [120, "02m"],
  [125, "02m 05s"],
  [3600, "1h 00m"],
  ["3725", "1h 02m"],
  [undefined, ""],
])("formats %s seconds as %s", (duration, text) => expect(formatDuration(duration)).toBe(text));

test.each([
  [1234, 0, "1k"],
  [1234, 1, "1.2k"],
  [1000, 2, "1k"],
  [1005, 2, "1.01k"],
  [1_200_000, 2, "1.2M"],
  [999_999, 0, "1000k"],
  [0.5, 0, "0"],
  [-5, 0, "0"],
  [undefined, 0, "0"],
])("formats %s with %s decimals as %s", (value, decimals, text) => {
  expect(numberFormatter(value, decimals)).toBe(text);
});

test.each([
  [999, 999],
  [5000, "5 K"],
  [12_345, "12.3 K"],
  [150_000, "1.5 Lac"],
  [9_999_999, "100 Lac"],
  [10_000_000, "1 Cr"],
])("formats %s as %s in Indian units", (value, text) => expect(numberFormatterByIndianUnits(value)).toBe(text));

test.each([
  ["fish &amp; chips", true],
  ["<p>Notes", true],
  ["<a href=\"https://a.example\" rel='x'>", true],
  ["<br />", true],
  ["Notes</p>", false],
  ["<a href=x>", false],
  ["1 < 2 & 3 > 2", false],
  [null, false],
])("recognises HTML in %s: %s", (text, expected) => expect(isHtml(text)).toBe(expected));

test("trims form values, and keeps empty ones", () => {
  expect([trimStrings("  word "), trimStrings(0), trimStrings(null), trimStrings(" 42 ", true)]).toEqual([
    "word",
    0,
    null,
    42,
  ]);
});
