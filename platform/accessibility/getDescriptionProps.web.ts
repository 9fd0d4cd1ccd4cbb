import type { getDescriptionProps as native } from "./getDescriptionProps";

export const getDescriptionProps = ((id) => ({ "aria-describedby": id })) satisfies typeof native;
