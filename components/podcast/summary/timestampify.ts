const timePattern = String.raw`\d{1,2}:\d{1,2}(?::\d{1,2})?`;
const timeCodePattern = new RegExp(
  `${timePattern} to ${timePattern}|${timePattern} - ${timePattern}|${timePattern}`,
  "g",
);
const tagOrTextPattern = /<[^>]*>|[^<]+|</g;
const headingPattern = /<strong>time ?codes:?<\/strong>|time ?codes:/gi;

const toTimeButton = (code: string) => `<button data-time="${code}" class="timestamp-link pressable">${code}</button>`;
const timeButtonPattern = /<button data-time="[^"]*" class="timestamp-link pressable">([^<]*)<\/button>/g;

/** Turns the timecodes in the summary of an episode into buttons, and removes the heading "Timecodes:". */
export const timestampify = (summary: string) =>
  summary
    .replaceAll("&nbsp;", " ")
    .replaceAll("  ", " ")
    .replace(tagOrTextPattern, (part) => (part.startsWith("<") ? part : part.replace(timeCodePattern, toTimeButton)))
    .replace(headingPattern, "");

/** Replaces the buttons that `timestampify` has added with their plain text, such as "12:30". */
export const removeTimeButtons = (html: string) => html.replace(timeButtonPattern, "$1");
