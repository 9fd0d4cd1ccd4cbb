/** Base64 of a text's UTF-8 bytes. */
export const encodeBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(""));

/** Throws when the text is no Base64, or its bytes no UTF-8. */
export const decodeBase64 = (base64: string) =>
  new TextDecoder("utf-8", { fatal: true }).decode(Uint8Array.from(atob(base64), (char) => char.charCodeAt(0)));
