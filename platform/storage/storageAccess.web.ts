import type { StorageAccess } from "./storageAccess";

/** A page may keep files without asking. */
export const storageAccess = {
  requiredAccess: null,
  pickFolder: async () => true,
  requestPermission: async () => true,
  openSettings: () => undefined,
  showPrompt: () => undefined,
} satisfies StorageAccess;
