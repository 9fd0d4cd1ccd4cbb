import type { RowProps } from "../../../components/collection/RowProps";

/** The newest episode of a show. Its feature isn't built yet, so the page goes on without it. */
export const AppFeaturedPodcast = (_: RowProps) => null;
