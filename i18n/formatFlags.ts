/** Replaces `{{count, flags}}` in texts with `count` emojis: Indian flags in Hindi, globes in English. */
export function formatFlags(value: unknown, language: string | undefined) {
  if (typeof value !== "number" || value < 1 || !Number.isInteger(value)) return value;
  return Array<string>(value)
    .fill(language === "hi" ? "🇮🇳" : "🌎")
    .join(" ");
}
