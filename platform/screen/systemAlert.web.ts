import type { systemAlert as phoneSide } from "./systemAlert";

export const systemAlert = ((title, text) =>
  window.alert([title, text].filter(Boolean).join("\n\n"))) satisfies typeof phoneSide;
