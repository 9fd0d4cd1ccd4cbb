import type { HindiTexts } from "./HindiTexts";

/** Titles of the paywall, by what is locked for users without a subscription. */
export const locked: HindiTexts<"locked"> = {
  story: "यह खबर सब्सक्राइबरों के लिए है",
  episode: "यह एपिसोड सब्सक्राइबरों के लिए है",
  comment: "कमेंट करने की सुविधा सब्सक्राइबरों के लिए है",
};
