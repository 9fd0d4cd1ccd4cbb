import { lazy, Suspense } from "react";

import { CampaignSkeleton } from "../../../components/campaign/CampaignSkeleton";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { platformName } from "../../../platform/device/platformName";

const FeaturedCampaign = lazy(async () => ({ default: (await import("./FeaturedCampaign")).FeaturedCampaign }));

/** A reporting project that readers can fund. It stands far down, so its code comes with the row. */
export const AppFeaturedCampaign = ({ collection }: CollectionTemplateProps) =>
  platformName === "ios" ? null : (
    <Suspense fallback={<CampaignSkeleton />}>
      <FeaturedCampaign id={Number(collection?.["associated-metadata"]?.campaign_id)} />
    </Suspense>
  );
