/** Formats `{{count, flags}}` in texts: repeats the Indian flag (Hindi) or a globe (English) `count` times. */
export function formatFlags(value: unknown, language: string | undefined) {
  if (typeof value !== "number" || value < 1 || !Number.isInteger(value)) return value;
  return Array<string>(value)
    .fill(language === "hi" ? "🇮🇳" : "🌎")
    .join(" ");
}
