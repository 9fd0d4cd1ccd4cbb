import type { StorageAccess } from "./storageAccess";

/** A page may keep files without asking. */
export const storageAccess = {
  needs: null,
  pickFolder: async () => true,
  askPermission: async () => true,
  openSettings: () => undefined,
  ask: () => undefined,
} satisfies StorageAccess;
