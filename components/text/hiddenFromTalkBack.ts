/**
 * For the words of a group whose label says them too: Android reads the label, and would read them again. iPhones pass
 * over a group's label and read the words.
 */
export const hiddenFromTalkBack = { importantForAccessibility: "no-hide-descendants" } as const;
