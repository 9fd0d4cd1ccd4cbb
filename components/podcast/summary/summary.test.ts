import { convertTimeStamp } from "./convertTimeStamp";
import { splitSummaryIntoChapters } from "./splitSummaryIntoChapters";
import { timestampify } from "./timestampify";

const getTimes = (summary: string) =>
  [...timestampify(summary).matchAll(/data-time="([^"]*)"/g)].map(([, time]) => time);
const getChapters = (summary: string) =>
  splitSummaryIntoChapters(summary)?.time.map(({ time, description }) => [time, description]);

test.each([
  ["00:00 to 05:30, 00:00 - 05:30", ["00:00 to 05:30", "00:00 - 05:30"]],
  ["00:00&nbsp;-&nbsp;05:30 and 00:00  -  05:30", ["00:00 - 05:30", "00:00 - 05:30"]],
  ["00:00 – 05:30", ["00:00", "05:30"]],
  ["123:45, 12:345, 10:30am, 1:2:3", ["23:45", "12:34", "10:30", "1:2:3"]],
  ['<a href="https://a.example/?at=2:15">here</a>', []],
])("finds the times in %s", (summary, times) => {
  expect(getTimes(summary)).toEqual(times);
});

test.each([
  ["<p><strong>0:00 - 7:30</strong> A bottle</p>", [["0:00 - 7:30", "A bottle"]]],
  ["<p><b>0:00 All in bold</b></p>", [["0:00", "All in bold"]]],
  [
    "<p>0:00 Boat<br>3:15 Bank</p>",
    [
      ["0:00", "Boat"],
      ["3:15", "Bank"],
    ],
  ],
  ["<p>0:00 – 3:15 Boat</p>", [["0:00 - 3:15", "Boat"]]],
  [
    "<p>Today:<br>• (0:00) Boat<br>• [3:15] – Bank (live)</p>",
    [
      ["0:00", "Boat"],
      ["3:15", "Bank (live)"],
    ],
  ],
  ["<p>We meet at 10:30 in the evening</p>", [["10:30", "We meet at 10:30 in the evening"]]],
  [
    "<div><p>0:00 Rain &amp; wind<p>5:00 नाव</div>",
    [
      ["0:00", "Rain & wind"],
      ["5:00", "नाव"],
    ],
  ],
  // No chapters: the app shows the summary unchanged
  ["<ul><li>0:00 In a list</li></ul>", undefined],
  ["<p>0:00</p><p>The words stand apart</p>", undefined],
  ["<p>No time at all</p>", undefined],
  ["0:00 Plain text", undefined],
])("finds the chapters of %s", (summary, expected) => {
  expect(getChapters(summary)).toEqual(expected);
});

test("keeps the text around the chapters and its times, but removes their heading", () => {
  const summary =
    "<div>At 9:40<p>Intro</p><p><strong>Timecodes:</strong></p><p>0:00 Boat</p><h3>Break</h3><p>5:00 Bank</p>Ends 9:50<p>Thanks</p></div>";
  expect(splitSummaryIntoChapters(summary)).toMatchObject({
    before: "<div>At 9:40<p>Intro</p><p></p>",
    after: "Ends 9:50<p>Thanks</p></div>",
  });
  expect(splitSummaryIntoChapters("<p>Today:<br>(0:00) Boat</p>")?.before).toBe("<p>Today:");
});

test.each([
  [0, [0, 0, 0], [true, false, false]],
  [300, [50, 0, 0], [true, false, false]],
  [600, [100, 0, 0], [true, true, false]],
  [1201, [100, 100, 100], [true, true, true]],
])("calculates the progress of each chapter after %s seconds", (playedSeconds, percentages, playedFlags) => {
  const chapters = convertTimeStamp(
    ["0:00 - 10:00", "10:00", "0:20:00"].map((time) => ({ time, description: "" })),
    playedSeconds,
  );
  expect(chapters.map(({ percentagePlayed }) => percentagePlayed)).toEqual(percentages);
  expect(chapters.map((chapter) => chapter.isPlayed)).toEqual(playedFlags);
});
