import type { describedBy as onPhones } from "./describedBy";

export const describedBy = ((id) => ({ "aria-describedby": id })) satisfies typeof onPhones;
