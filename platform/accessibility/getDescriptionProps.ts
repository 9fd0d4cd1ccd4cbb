/**
 * Makes the screen reader read a text, such as an error message, together with a control. Browsers need the `id` of the
 * element that contains the text.
 */
export const getDescriptionProps = (_id: string, text: string): object => ({ accessibilityHint: text });
