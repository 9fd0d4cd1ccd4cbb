/** The news stays fresh: every date counts back from the moment the sandbox starts. */
export const now = Date.now();

export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => minutes(count * 60);
export const days = (count: number) => hours(count * 24);

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

/** The start of an event as the content service writes it: Indian wall-clock time, "Jan 04, 2027 18:30". */
export function indianTime(instant: number) {
  const there = new Date(instant + minutes(330));
  const two = (part: number) => String(part).padStart(2, "0");
  return `${months[there.getUTCMonth()]} ${two(there.getUTCDate())}, ${there.getUTCFullYear()} ${two(there.getUTCHours())}:${two(there.getUTCMinutes())}`;
}
