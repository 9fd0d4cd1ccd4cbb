/**
 * Makes the screen reader read a text, such as an error message, together with a control. Browsers find the text by its
 * element's id.
 */
export const getDescriptionProps = (_id: string, text: string): object => ({ accessibilityHint: text });
