/** Encodes a string as UTF-8, then as Base64. */
export const encodeBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(""));

/** Throws if the input is not valid Base64 or UTF-8. */
export const decodeBase64 = (base64: string) =>
  new TextDecoder("utf-8", { fatal: true }).decode(Uint8Array.from(atob(base64), (char) => char.charCodeAt(0)));
