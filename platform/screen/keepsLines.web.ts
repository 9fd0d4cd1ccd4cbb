import type { keepsLines as onPhones } from "./keepsLines";

export const keepsLines: typeof onPhones | true = true;
