import type { RowProps } from "../../../components/collection/RowProps";

/** A reporting project that readers can fund. Its feature isn't built yet, so the page goes on without it. */
export const AppFeaturedCampaign = (_: RowProps) => null;
