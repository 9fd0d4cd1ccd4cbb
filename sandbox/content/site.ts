/** The outlet's website. Its story addresses begin with a year. */
export const siteAddress = "https://www.kestoria.example.com";
