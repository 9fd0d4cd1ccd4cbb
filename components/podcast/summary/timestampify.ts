const time = String.raw`\d{1,2}:\d{1,2}(?::\d{1,2})?`;
const timeCode = new RegExp(`${time} to ${time}|${time} - ${time}|${time}`, "g");
const tagOrText = /<[^>]*>|[^<]+|</g;
const heading = /<strong>time ?codes:?<\/strong>|time ?codes:/gi;

const toTimeButton = (code: string) => `<button data-time="${code}" class="timestamp-link pressable">${code}</button>`;
const timeButton = /<button data-time="[^"]*" class="timestamp-link pressable">([^<]*)<\/button>/g;

/** Turns the timecodes in an episode's notes into buttons, and removes the heading above them. */
export const timestampify = (summary: string) =>
  summary
    .replaceAll("&nbsp;", " ")
    .replaceAll("  ", " ")
    .replace(tagOrText, (part) => (part.startsWith("<") ? part : part.replace(timeCode, toTimeButton)))
    .replace(heading, "");

export const removeTimeButtons = (html: string) => html.replace(timeButton, "$1");
