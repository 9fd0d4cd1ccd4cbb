import type { getDescriptionProps as native } from "./getDescriptionProps";

export const getDescriptionProps = ((textElementId) => ({ "aria-describedby": textElementId })) satisfies typeof native;
