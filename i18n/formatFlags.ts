/** A whole number as that many flags: India's in Hindi, else the globe. */
export function formatFlags(value: unknown, language: string | undefined) {
  if (typeof value !== "number" || value < 1 || !Number.isInteger(value)) return value;
  return Array<string>(value)
    .fill(language === "hi" ? "🇮🇳" : "🌎")
    .join(" ");
}
