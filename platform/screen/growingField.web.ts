import type { growingField as onPhones } from "./growingField";

export const growingField = { fieldSizing: "content" } as typeof onPhones;
