import type { HindiTexts } from "./HindiTexts";

/** Texts of the reader mode, which shows only a story's text. */
export const reader: HindiTexts<"reader"> = {
  fontSize: "रीडर मोड - अक्षरों का आकार",
  sizeHint: "अक्षरों का आकार {{size}} करता है",
  unreadable: "माफ कीजिए, यह पेज नहीं पढ़ा जा सका: {{url}}",
};
