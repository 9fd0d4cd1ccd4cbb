import * as Clipboard from "expo-clipboard";

/** False when the text could not be copied. */
export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);
