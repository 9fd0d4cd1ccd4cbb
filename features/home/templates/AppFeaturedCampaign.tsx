import { lazy, Suspense } from "react";

import { CampaignSkeleton } from "../../../components/campaign/CampaignSkeleton";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { platformName } from "../../../platform/device/platformName";

const FeaturedCampaign = lazy(async () => ({ default: (await import("./FeaturedCampaign")).FeaturedCampaign }));

/**
 * Shows a reporting project that users can fund, except on iOS, where the app takes no contributions. The row is far
 * down the page, so its code only loads when the row renders.
 */
export const AppFeaturedCampaign = ({ collection }: CollectionTemplateProps) =>
  platformName === "ios" ? null : (
    <Suspense fallback={<CampaignSkeleton />}>
      <FeaturedCampaign id={Number(collection?.["associated-metadata"]?.campaign_id)} />
    </Suspense>
  );
