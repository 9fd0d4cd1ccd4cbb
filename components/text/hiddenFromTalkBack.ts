/**
 * Props that hide a text from TalkBack. Use them if the label of the surrounding group already contains the text:
 * TalkBack would read both. VoiceOver ignores the group's label and reads the text.
 */
export const hiddenFromTalkBack = { importantForAccessibility: "no-hide-descendants" } as const;
