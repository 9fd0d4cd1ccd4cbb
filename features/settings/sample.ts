/** A story to judge the settings by. */
export const sample = {
  en: {
    section: "Environment",
    headline: "The last ferry still runs on time",
    summary:
      "For sixty years a wooden boat has joined two banks that no bridge reaches. Its crew keeps a timetable by the tide.",
    byline: "Asha Rao, 6 min read",
    text: "At half past five the bell rings twice and the schoolteachers step aboard, then the flower sellers, then a man with a bicycle and eleven ducks. Nobody asks for a ticket. The fare is written in a notebook that is older than most of the passengers.",
    quote: "The river doesn’t wait for anyone, so we learned to wait for the river.",
    signs: { saved: "Saved", members: "For subscribers", corrected: "Corrected", link: "Read the next part" },
  },
  hi: {
    section: "पर्यावरण",
    headline: "आखिरी नाव आज भी समय पर चलती है",
    summary: "साठ साल से लकड़ी की एक नाव उन दो किनारों को जोड़ रही है, जहां कोई पुल नहीं पहुंचा। उसका समय ज्वार तय करता है।",
    byline: "आशा राव, 6 मिनट",
    text: "साढ़े पांच बजे घंटी दो बार बजती है। पहले शिक्षक चढ़ते हैं, फिर फूल बेचने वाले, और आखिर में साइकिल और ग्यारह बत्तखों वाला एक आदमी। टिकट कोई नहीं मांगता। किराया एक कॉपी में लिखा जाता है, जो ज़्यादातर यात्रियों से पुरानी है।",
    quote: "नदी किसी का इंतज़ार नहीं करती, इसलिए हमने नदी का इंतज़ार करना सीख लिया।",
    signs: { saved: "सेव किया गया", members: "सब्सक्राइबर के लिए", corrected: "सुधारा गया", link: "अगला भाग पढ़ें" },
  },
};
