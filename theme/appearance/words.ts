import { lookUp } from "../../data/utilities/lookUp";

/** Settings are kept in the word that the reader saw; services and palettes go by the English one. */
const english: Readonly<Record<string, string>> = {
  डार्क: "dark",
  लाइट: "light",
  सिस्टम: "system",
  प्रोटेनोपिया: "protanopia",
  ड्यूटेरोनोनोपिया: "deuteranopia",
  टाइट्रोनोपिया: "tritanopia",
  "डिफ़ॉल्ट रंग": "none",
};

export const inEnglish = <Word extends string | null | undefined>(word: Word) => lookUp(english, word) ?? word;
