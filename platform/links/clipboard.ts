import * as Clipboard from "expo-clipboard";

/** Resolves to false if the text couldn't be copied. */
export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);
