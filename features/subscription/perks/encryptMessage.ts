import { pbkdf2Async } from "@noble/hashes/pbkdf2.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { AESEncryptionKey, aesEncryptAsync, getRandomBytes } from "expo-crypto";

/** Iterations to derive the key from the passphrase. More would be safer, but take too long on slow phones. */
const PBKDF2_ITERATIONS = 10_000;

const toBytes = (text: string) => new TextEncoder().encode(text);
const concatBytes = (...parts: readonly Uint8Array[]) => Uint8Array.from(parts.flatMap((part) => [...part]));
const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));

/**
 * Encrypts a message with a passphrase. Returns salt, nonce, AES-GCM ciphertext and tag in one Base64 string. So far,
 * only the sandbox, which imitates the services in development, has read this format. The real service may need
 * another.
 */
export async function encryptMessage(message: object, passphrase: string) {
  const salt = getRandomBytes(16);
  const key = await pbkdf2Async(sha256, passphrase, salt, { c: PBKDF2_ITERATIONS, dkLen: 32 });
  const encryptedData = await aesEncryptAsync(toBytes(JSON.stringify(message)), await AESEncryptionKey.import(key));
  return toBase64(concatBytes(salt, await encryptedData.combined()));
}
