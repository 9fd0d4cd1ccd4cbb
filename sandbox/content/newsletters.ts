import { newsletters } from "../../data/config/outlet";

/** The titles by which cards name the newsletters to offer. */
export const englishNewsletter = newsletters.english.title;
export const hindiNewsletter = newsletters.hindi.title;
