export const siteUrl = "https://www.kestoria.example.com";

/** Production and staging hosts of the English and the Hindi site. */
export const siteHosts = ["www", "hindi", "staging", "hindi-staging"].map((name) => `${name}.kestoria.example.com`);

/** Base URLs of images and staff profiles in the sample content. The sandbox replaces them with its own URLs. */
export const mediaUrl = "https://media.kestoria.example.com";
export const profilesUrl = "https://people.example.com";
