import { parseEventDate, splitSeconds } from "./parseEventDate";

test("parses and formats dates in Indian time", () => {
  expect(parseEventDate("Jan 04, 2027 18:30")).toEqual({
    startTime: Date.UTC(2027, 0, 4, 13, 0),
    time: "18:30",
    longDate: "January 04, 2027",
    dateString: "Mon Jan 04 2027 18:30:00 GMT+0530 (India Standard Time)",
  });
  expect(parseEventDate("Dec 31, 2026 0:05")).toMatchObject({
    startTime: Date.UTC(2026, 11, 30, 18, 35),
    time: "00:05",
  });
});

test.each([undefined, "", "2027-01-04 18:30", "Foo 04, 2027 18:30", "Jan 04, 2027"])("returns null for %p", (text) =>
  expect(parseEventDate(text)).toBeNull(),
);

test("splits a long duration without losing days", () => {
  expect(splitSeconds(45 * 86_400 + 3 * 3600 + 61)).toEqual({ days: 45, hours: 3, minutes: 1, seconds: 1 });
});
