import type { HindiTexts } from "./HindiTexts";

/** Texts of the pages where users pay for story projects and court cases. */
export const campaigns: HindiTexts<"campaigns"> = {
  funded: "{{percent}}% राशि जुटी",
  readMore: "आगे पढ़ें...",
  selectPlan: "प्लान चुनें: {{plan}}",
  support: "सहयोग करें",
  joinHint: "इस प्रोजेक्ट से जुड़ने के लिए दबाएं",
  failed: "प्रोजेक्ट अभी लोड नहीं हो पा रहे हैं",
  missing: "यह पेज नहीं मिला",
  missingHint: "माफ कीजिए, आप जो पेज ढूंढ रहे हैं, वह मौजूद नहीं है।",
  completed: "पूरे हो चुके प्रोजेक्ट",
  fundedCases: "जिन मामलों का खर्च जुट गया",
};
