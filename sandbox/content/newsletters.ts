/** The titles by which cards name the newsletters to offer. */
export const englishNewsletter = "The Week Unfolded";
export const hindiNewsletter = "हफ़्ते की चिट्ठी";
