import { keepCall, type AskKit, type KitOptions } from "./kitCalls";

/** Vendors' kits need the outlet's accounts. Until one is installed, its calls are kept here and go nowhere. */
export const vendorKit =
  <Operations extends Record<keyof Operations, readonly unknown[]>>({ name, calls }: KitOptions): AskKit<Operations> =>
  (operation, ...given) => {
    if (!calls.length) console.info(`No ${name} kit is attached: its calls stay on this phone.`);
    keepCall(calls, { operation, given });
  };
