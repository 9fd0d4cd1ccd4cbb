/** Makes the screen reader read the text with the given id, such as an error message, together with a control. */
export const getDescriptionProps = (_id: string, text: string): object => ({ accessibilityHint: text });
