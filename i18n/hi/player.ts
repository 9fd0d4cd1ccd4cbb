import type { HindiTexts } from "./HindiTexts";

export const player: HindiTexts<"player"> = {
  notAvailable: "यह पॉडकास्ट अभी उपलब्ध नहीं है, कृपया थोड़ी देर बाद देखें",
  notQueued: "एपिसोड प्लेलिस्ट में नहीं जुड़ पाया",
};
