import { View } from "react-native";

import type { RowProps } from "../../../components/collection/RowProps";
import { StorySkeleton } from "../../../components/collection/StorySkeleton";
import { WithScreenStates } from "../../../components/loading/WithScreenStates";
import { SupportCard } from "../../../components/story/SupportCard";
import { isSubscriberOnly, showSubscription } from "../../../data/config/features";
import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

/** Asks readers who don't subscribe for their support. */
export function AppSubscribe({ data = {} }: RowProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { userSubscriptions, isSubscribbedUser } = useUserSubscriptionsHook();
  const { loader } = userSubscriptions;
  if (!showSubscription || isSubscriberOnly || (isSubscribbedUser && !loader)) return null;

  return (
    <View style={{ paddingVertical: space.edge }}>
      <WithScreenStates loading={loader} renderLoadingState={() => <StorySkeleton />}>
        <View style={{ paddingHorizontal: space.edge }}>
          <SupportCard
            title={data.name ? t("frontPage:supportTitle") : undefined}
            des={data.summary || t("frontPage:supportText")}
          />
        </View>
      </WithScreenStates>
    </View>
  );
}
