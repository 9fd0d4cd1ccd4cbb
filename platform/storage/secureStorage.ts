import * as SecureStore from "expo-secure-store";

export interface TextStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** Playtime is reported while the phone is locked, so the tokens are readable from the first unlock on. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const secureStorage: TextStorage | null = {
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
};
