import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { Title } from "../../../components/Title";
import { SpecialCoverageScroll } from "../../../components/collection/SpecialCoverageScroll";
import { NewFaqCard } from "../../../components/faq/NewFaqCard";
import { subscriptionFaqItems } from "../../../components/faq/subscriptionFaqItems";
import { ThumbStoryScroll } from "../../../components/story/ThumbStoryScroll";
import {
  GIFT_SUBSCRIPTION_ROUTE,
  showCampaign,
  showGiftSubscription,
  showStudentSubscription,
} from "../../../data/config/features";
import type { CmsStory } from "../../../data/records/story";
import { push } from "../../../data/rootNavigation";
import { getCollectionList } from "../../../data/utilities/stories";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { PromotionCard } from "./PromotionCard";
import { useSubscriptionScreenCollectionHook } from "./useSubscriptionScreenCollectionHook";

const MAX_SHOWN_STORIES = 6;

const promotions = [
  { key: "12", route: GIFT_SUBSCRIPTION_ROUTE, isShown: showGiftSubscription },
  { key: "69", route: "StudentSubscription", isShown: showStudentSubscription },
  { key: "66", route: "KestoValdra", isShown: showCampaign },
] as const;

const openStory = ({ story }: { story: CmsStory }) => push("StoryDetail", { storyId: story.id, storyInfo: story });

/** Footer of the subscription screens: other offers, stories that subscriptions have funded, and FAQs. */
export function OfferFooter({
  currentRoute,
  hasAppSubscriptionFaq,
}: {
  /** Route of the screen that shows this footer. The footer doesn't promote this screen. */
  currentRoute?: string;
  /** Adds two FAQ entries: whether the app needs a subscription, and how to cancel one. */
  hasAppSubscriptionFaq?: boolean;
}) {
  const { navigate } = useNavigation();
  const { t, language } = useTranslation();
  const { space } = useSpacing();
  const { subscriptionColleciton, subscriptionCollecitonStories, kestoExplainedCollecitonStories } =
    useSubscriptionScreenCollectionHook();
  // In English, the stories that subscriptions have funded are grouped in collections. In Hindi, they are a plain list.
  const fundedStoryCollections = getCollectionList(subscriptionColleciton);
  const isHindi = language === "hi";
  const fullWidthStyle = { marginHorizontal: -space.lg };
  const hasFundedStories = (isHindi ? subscriptionCollecitonStories : fundedStoryCollections).length > 0;

  return (
    <>
      <View style={{ gap: space.md }}>
        {promotions.map(({ key, route, isShown }) =>
          isShown && route !== currentRoute ? (
            <PromotionCard
              key={key}
              title={t(`subscribe:${key}`)}
              text={t(`subscribe:${key}b`)}
              buttonLabel={t(`subscribe:${key}a`)}
              onPress={() => navigate(route)}
            />
          ) : null,
        )}
      </View>
      {hasFundedStories ? (
        <View style={{ gap: space.md }}>
          <Title value={t("subscribe:70")} />
          <View style={fullWidthStyle}>
            {isHindi ? (
              <ThumbStoryScroll
                isRelatedStory
                data={subscriptionCollecitonStories.slice(0, MAX_SHOWN_STORIES)}
                onCardPress={openStory}
              />
            ) : (
              <SpecialCoverageScroll
                data={fundedStoryCollections.slice(0, MAX_SHOWN_STORIES)}
                onTitlePress={({ collection: { name, slug } }) =>
                  navigate("CollectionDetail", { slugName: name, slug })
                }
              />
            )}
          </View>
        </View>
      ) : null}
      {kestoExplainedCollecitonStories.length ? (
        <View style={{ gap: space.md }}>
          <Title value={t("subscribe:72")} />
          <View style={fullWidthStyle}>
            <ThumbStoryScroll isRelatedStory data={kestoExplainedCollecitonStories} onCardPress={openStory} />
          </View>
        </View>
      ) : null}
      {hasAppSubscriptionFaq ? (
        <NewFaqCard
          noView
          title="APP SUBSCRIPTIONS"
          data={subscriptionFaqItems.filter(({ id }) => id === 14 || id === 18)}
        />
      ) : null}
      <NewFaqCard
        title={t("subscribe:18")}
        data={subscriptionFaqItems.filter(({ id }) => id <= 3)}
        onView={() => navigate("SubscriptionBasicsFaq")}
      />
    </>
  );
}
