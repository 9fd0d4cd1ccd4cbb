import type { Chapter } from "./splitSummaryIntoChapters";

export interface ChapterWithProgress extends Chapter {
  /** Start of this chapter, in seconds. */
  timeInSeconds: number;
  /** Start of the next chapter, in seconds. */
  nextTime: number | null;
  /** True if the playback position isn't before the start of the chapter. */
  isPlayed: boolean;
  /** 0 to 100, with two decimals. */
  percentagePlayed: number;
}

const getStartTime = (timeOrRange: string) => timeOrRange.split(/ - | to /)[0] ?? "";
const getStartInSeconds = (timeOrRange: string) =>
  getStartTime(timeOrRange)
    .split(":")
    .reduce((sum, part) => sum * 60 + Number(part), 0);

/** Converts the time stamp of each chapter to seconds, and adds how much of the chapter the user has played. */
export const convertTimeStamp = (
  chapters: readonly Chapter[] = [],
  playbackPosition = 0,
): readonly ChapterWithProgress[] =>
  chapters.map((chapter, i) => {
    const timeInSeconds = getStartInSeconds(chapter.time);
    const nextChapter = chapters[i + 1];
    const nextTime = nextChapter ? getStartInSeconds(nextChapter.time) : null;
    const isPlayed = timeInSeconds <= playbackPosition;
    const playedShare =
      nextTime && playbackPosition < nextTime ? (playbackPosition - timeInSeconds) / (nextTime - timeInSeconds) : 1;
    const percentagePlayed = isPlayed ? Math.round(Math.min(playedShare, 1) * 10_000) / 100 : 0;
    return { ...chapter, timeInSeconds, nextTime, isPlayed, percentagePlayed };
  });
