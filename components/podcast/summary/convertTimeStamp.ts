import type { TimeCode } from "./convertSummary";

/** Chapter with the user's progress in it. */
export interface Chapter extends TimeCode {
  timeInSeconds: number;
  /** Start of the next chapter, in seconds. */
  nextTime: number | null;
  /** True once the playback position has reached the start of the chapter. */
  isPlayed: boolean;
  /** 0 to 100, with two decimals. */
  percentagePlayed: number;
}

const getStartTime = (time: string) => time.split(/ - | to /)[0] ?? "";
const toSeconds = (time: string) =>
  getStartTime(time)
    .split(":")
    .reduce((sum, part) => sum * 60 + Number(part), 0);

/** Adds the user's progress to each chapter. */
export const convertTimeStamp = (timeCodes: readonly TimeCode[] = [], playbackPosition = 0): readonly Chapter[] =>
  timeCodes.map((timeCode, i) => {
    const timeInSeconds = toSeconds(timeCode.time);
    const nextTimeCode = timeCodes[i + 1];
    const nextTime = nextTimeCode ? toSeconds(nextTimeCode.time) : null;
    const isPlayed = timeInSeconds <= playbackPosition;
    const playedShare =
      nextTime && playbackPosition < nextTime ? (playbackPosition - timeInSeconds) / (nextTime - timeInSeconds) : 1;
    const percentagePlayed = isPlayed ? Math.round(Math.min(playedShare, 1) * 10_000) / 100 : 0;
    return { ...timeCode, timeInSeconds, nextTime, isPlayed, percentagePlayed };
  });
