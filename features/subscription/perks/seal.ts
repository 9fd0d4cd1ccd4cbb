import { AESEncryptionKey, aesEncryptAsync, CryptoDigestAlgorithm, digest, getRandomBytes } from "expo-crypto";

const bytesOf = (text: string) => new TextEncoder().encode(text);
const joined = (...parts: readonly Uint8Array[]) => Uint8Array.from(parts.flatMap((part) => [...part]));
const base64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));

/**
 * A message that only those can read who know the passphrase: salt, nonce, AES-GCM and its tag in one. The form that
 * the community server's real peer reads goes here.
 */
export async function seal(message: object, passphrase: string) {
  const salt = getRandomBytes(16);
  const key = await digest(CryptoDigestAlgorithm.SHA256, joined(salt, bytesOf(passphrase)));
  const sealed = await aesEncryptAsync(
    bytesOf(JSON.stringify(message)),
    await AESEncryptionKey.import(new Uint8Array(key)),
  );
  return base64(joined(salt, await sealed.combined()));
}
