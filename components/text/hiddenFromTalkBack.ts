/**
 * Hides text that the label of its group repeats: TalkBack would read both. VoiceOver ignores the group's label and
 * reads the text.
 */
export const hiddenFromTalkBack = { importantForAccessibility: "no-hide-descendants" } as const;
