/** The outlet's website. Its story addresses begin with a year. */
export const siteAddress = "https://www.kestoria.example.com";

/** The site in both languages, each with its staging copy. */
export const siteHosts = ["www", "hindi", "staging", "hindi-staging"].map((name) => `${name}.kestoria.example.com`);
