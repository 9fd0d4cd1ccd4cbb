import { lazy, Suspense } from "react";

import { CampaignSkeleton } from "../../../components/campaign/CampaignSkeleton";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { platformName } from "../../../platform/device/platformName";

const FeaturedCampaign = lazy(async () => ({ default: (await import("./FeaturedCampaign")).FeaturedCampaign }));

/**
 * Home screen row with a reporting project that users can fund. Hidden on iOS, where the app takes no contributions.
 * The row is far down the page, so the code of `FeaturedCampaign` only loads when the row renders.
 */
export const AppFeaturedCampaign = ({ collection }: CollectionTemplateProps) =>
  platformName === "ios" ? null : (
    <Suspense fallback={<CampaignSkeleton />}>
      <FeaturedCampaign id={Number(collection?.["associated-metadata"]?.campaign_id)} />
    </Suspense>
  );
