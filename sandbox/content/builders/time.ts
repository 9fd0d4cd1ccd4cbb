/** All dates in the sample content are relative to this time, so that the stories are always recent. */
export const sandboxStartTime = Date.now();

export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => minutes(count * 60);
export const days = (count: number) => hours(count * 24);

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

/** Formats a time as the content service does for live events, in Indian time: "Jan 04, 2027 18:30". */
export function formatIndianTime(instant: number) {
  const indianDate = new Date(instant + minutes(330));
  const toTwoDigits = (part: number) => String(part).padStart(2, "0");
  return `${months[indianDate.getUTCMonth()]} ${toTwoDigits(indianDate.getUTCDate())}, ${indianDate.getUTCFullYear()} ${toTwoDigits(indianDate.getUTCHours())}:${toTwoDigits(indianDate.getUTCMinutes())}`;
}
