/** Goes on a control, which a screen reader then reads together with a text beside it. */
export const getDescriptionProps = (_id: string, text: string): object => ({ accessibilityHint: text });
