/**
 * Makes the screen reader read a text, such as an error message, together with a control. Phones need the text itself,
 * browsers the `id` of the element that contains the text.
 */
export const getDescriptionProps = (_textElementId: string, text: string): object => ({ accessibilityHint: text });
