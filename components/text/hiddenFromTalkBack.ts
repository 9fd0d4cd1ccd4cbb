/**
 * Hides text from TalkBack if the label of its group already contains it, because TalkBack would read both. VoiceOver
 * ignores the group's label and reads the text.
 */
export const hiddenFromTalkBack = { importantForAccessibility: "no-hide-descendants" } as const;
