import type { Part } from "../../server/service";

/** Every story's conversation. */
export const createComments = () => ({});

/** What readers say under stories. */
export const comments: Part = { open: () => ({}) };
