import { View } from "react-native";

import { Title } from "../../components/Title";
import { ThumbStoryScroll } from "../../components/story/ThumbStoryScroll";
import { WithRelatedStoriesScreenStates } from "../../components/story/WithRelatedStoriesScreenStates";
import type { CmsStory } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

interface FundedStoriesProps {
  stories: readonly CmsStory[];
  loading?: boolean;
  onCardPress: (pressedCard: { story: CmsStory }) => void;
}

/** Lists stories that members have funded. */
export function FundedStories({ stories, loading = false, onCardPress }: FundedStoriesProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <WithRelatedStoriesScreenStates loading={loading && !stories.length} isEmpty={!stories.length}>
      <View style={{ gap: space.md }}>
        <View style={{ paddingHorizontal: space.lg }}>
          <Title value={t("subscribe:70")} />
        </View>
        <ThumbStoryScroll isRelatedStory data={stories} onCardPress={onCardPress} />
      </View>
    </WithRelatedStoriesScreenStates>
  );
}
