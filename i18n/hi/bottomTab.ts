import type { HindiTexts } from "./HindiTexts";

export const bottomTab: HindiTexts<"bottomTab"> = {
  Home: "होम",
  Video: "वीडियो",
  Videos: "वीडियो",
  Podcast: "पॉडकास्ट",
  Saved: "सेव",
  Menu: "मेन्यू",
  Accessibility: "अभिगम्यता",
};
