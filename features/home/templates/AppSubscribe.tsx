import { View } from "react-native";

import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { StorySkeleton } from "../../../components/collection/StorySkeleton";
import { WithScreenStates } from "../../../components/loading/WithScreenStates";
import { SupportCard } from "../../../components/story/SupportCard";
import { isSubscriberOnly, showSubscription } from "../../../data/config/features";
import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

/** Home screen row with a banner that asks users without a subscription to subscribe. */
export function AppSubscribe({ data = {} }: CollectionTemplateProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { userSubscriptions, isSubscribbedUser } = useUserSubscriptionsHook();
  const { loader } = userSubscriptions;
  if (!showSubscription || isSubscriberOnly || (isSubscribbedUser && !loader)) return null;

  return (
    <View style={{ paddingVertical: space.lg }}>
      <WithScreenStates loading={loader} renderLoadingState={() => <StorySkeleton />}>
        <View style={{ paddingHorizontal: space.lg }}>
          <SupportCard
            title={data.name ? t("frontPage:supportTitle") : undefined}
            des={data.summary || t("frontPage:supportText")}
          />
        </View>
      </WithScreenStates>
    </View>
  );
}
