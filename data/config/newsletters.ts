import { newsletters as titlesAndListIds } from "./outlet";
import { BASE_URL } from "./settings";

export interface Newsletter {
  /** Stories and the home screen refer to a newsletter by its title. */
  title: string;
  description: string;
  list_id: string;
  latestNewsletterUrl: string;
}

export const newsLetterConfig: { readonly newsletters: readonly Newsletter[] } = {
  newsletters: [
    {
      title: titlesAndListIds.english.title,
      description:
        "The week’s best reporting in one short letter: what happened, why it matters, and one story worth your Sunday.",
      list_id: titlesAndListIds.english.listId,
      latestNewsletterUrl: `${BASE_URL}/newsletter/kesto-digest/latest`,
    },
    {
      title: titlesAndListIds.hindi.title,
      description: "हफ्ते भर की सबसे जरूरी खबरें और जमीनी रिपोर्टें, सरल भाषा में, हर शनिवार आपके इनबॉक्स में।",
      list_id: titlesAndListIds.hindi.listId,
      latestNewsletterUrl: `${BASE_URL}/newsletter/hafte-ki-chitthi/latest`,
    },
  ],
};
