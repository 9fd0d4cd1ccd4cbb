/*
 * Generates a long list of people in English and Hindi by combining 24 first names with 16 last
 * names. All 384 combinations occur exactly once, with the ids 5001 to 5384, and the result is the
 * same at every start.
 */
import type { Language } from "../../../i18n/languages";

type Name = Readonly<Record<Language, string>>;

const firstNames: readonly Name[] = [
  { en: "Aarti", hi: "आरती" },
  { en: "Bilal", hi: "बिलाल" },
  { en: "Charu", hi: "चारु" },
  { en: "Deepa", hi: "दीपा" },
  { en: "Ehsan", hi: "एहसान" },
  { en: "Farida", hi: "फरीदा" },
  { en: "Gopal", hi: "गोपाल" },
  { en: "Hina", hi: "हिना" },
  { en: "Imran", hi: "इमरान" },
  { en: "Jaya", hi: "जया" },
  { en: "Kabir", hi: "कबीर" },
  { en: "Leela", hi: "लीला" },
  { en: "Mohan", hi: "मोहन" },
  { en: "Nandini", hi: "नंदिनी" },
  { en: "Omkar", hi: "ओंकार" },
  { en: "Pushpa", hi: "पुष्पा" },
  { en: "Rahim", hi: "रहीम" },
  { en: "Sarita", hi: "सरिता" },
  { en: "Tashi", hi: "ताशी" },
  { en: "Usha", hi: "उषा" },
  { en: "Vikram", hi: "विक्रम" },
  { en: "Wasim", hi: "वसीम" },
  { en: "Yamini", hi: "यामिनी" },
  { en: "Zubin", hi: "जुबिन" },
];

const lastNames: readonly Name[] = [
  { en: "Arvelkar", hi: "अरवेलकर" },
  { en: "Bhomrel", hi: "भोमरेल" },
  { en: "Chirnale", hi: "चिरनाले" },
  { en: "Dhasmeri", hi: "धसमेरी" },
  { en: "Gurjhan", hi: "गुरझान" },
  { en: "Hemravi", hi: "हेमरवी" },
  { en: "Jalkomar", hi: "जलकोमर" },
  { en: "Kansorey", hi: "कनसोरे" },
  { en: "Lakhmeru", hi: "लखमेरु" },
  { en: "Mandhwel", hi: "मंधवेल" },
  { en: "Nirvolkar", hi: "निरवोलकर" },
  { en: "Osmerand", hi: "ओसमेरंद" },
  { en: "Phalsure", hi: "फलसुरे" },
  { en: "Rudhanwal", hi: "रुधनवाल" },
  { en: "Sarvotkar", hi: "सरवोटकर" },
  { en: "Tolmaran", hi: "तोलमारन" },
];

/** Freelance correspondents, whom users can follow. The list is long, so that you can test the search. */
export const correspondents = Array.from({ length: firstNames.length * lastNames.length }, (_, i) => {
  // Runs through the first names again and again. The index is always in range, which the compiler
  // can't tell.
  const firstName = firstNames[i % firstNames.length] as Name;
  // Moves one last name further after each round of first names. Person 24 is Aarti again, with
  // last name (24 + 1) % 16 = 9, "Mandhwel". Without the shift, the names would repeat after 48
  // people. They stay unique as long as the number of first names plus one shares no divisor with
  // the number of last names, as with 25 and 16.
  const lastName = lastNames[(i + Math.floor(i / firstNames.length)) % lastNames.length] as Name;
  return { id: 5001 + i, en: `${firstName.en} ${lastName.en}`, hi: `${firstName.hi} ${lastName.hi}` };
});
