import type { StorageAccess } from "./storageAccess";

/** Browsers can store files without a permission. */
export const storageAccess = {
  requiredAccess: null,
  pickFolder: async () => true,
  requestPermission: async () => true,
  openSettings: () => undefined,
  showPrompt: () => undefined,
} satisfies StorageAccess;
