import type { HindiTexts } from "./HindiTexts";

export const header: HindiTexts<"header"> = {
  settings: "सेटिंग्स",
  Subscribe: "सब्सक्राइब",
  Gift: "उपहार",
  Renew: "नवीकरण",
  back: "वापस",
};
