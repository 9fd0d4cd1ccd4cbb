import type { HindiTexts } from "./HindiTexts";

export const player: HindiTexts<"player"> = {
  notAvailable: "यह पॉडकास्ट अभी उपलब्ध नहीं है, कृपया थोड़ी देर बाद देखें",
  notQueued: "एपिसोड प्लेलिस्ट में नहीं जुड़ पाया",

  playing: "चल रहा है",
  completed: "पूरा सुना",
  loading: "लोड हो रहा है...",
  left: "{{time}} बाकी",
  episode: "एपिसोड {{title}}",
  thisEpisode: "यह एपिसोड",
  playingLabel: "{{name}} रोकें",
  loadingLabel: "{{name}} लोड हो रहा है, कृपया इंतज़ार करें",
  completedLabel: "{{name}} पूरा सुना जा चुका है, फिर से सुनें",
  waitingLabel: "{{name}} सुनें",
  bar: "पॉडकास्ट प्लेयर",
  barLabel: "छोटा पॉडकास्ट प्लेयर",
  barHint: "बड़ा प्लेयर खोलता है",
  play: "चलाएं",
  startHint: "एपिसोड चलाता है",
  pause: "रोकें",
  pauseHint: "एपिसोड रोकता है",
  close: "बंद करें",
  closeHint: "प्लेयर बंद करता है",
  playHint: "पॉडकास्ट चलाता या रोकता है",
};
