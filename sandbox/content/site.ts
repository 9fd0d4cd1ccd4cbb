/** The outlet's website. Its story addresses begin with a year. */
export const siteAddress = "https://www.kestoria.example.com";

/** The site in both languages, each with its staging copy. */
export const siteHosts = ["www", "hindi", "staging", "hindi-staging"].map((name) => `${name}.kestoria.example.com`);

/** Where the content service says that its pictures are, and where everybody has a profile. */
export const mediaAddress = "https://media.kestoria.example.com";
export const profilesAddress = "https://people.example.com";
