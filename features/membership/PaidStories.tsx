import { View } from "react-native";

import { ThumbStoryScroll } from "../../components/story/ThumbStoryScroll";
import { WithRelatedStoriesScreenStates } from "../../components/story/WithRelatedStoriesScreenStates";
import { Title } from "../../components/Title";
import type { CmsStory } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

interface PaidStoriesProps {
  stories: readonly CmsStory[];
  loading?: boolean;
  onCardPress: (pressed: { story: CmsStory }) => void;
}

/** The stories that readers have paid for. */
export function PaidStories({ stories, loading = false, onCardPress }: PaidStoriesProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <WithRelatedStoriesScreenStates loading={loading && !stories.length} isEmpty={!stories.length}>
      <View style={{ gap: space.apart }}>
        <View style={{ paddingHorizontal: space.edge }}>
          <Title value={t("subscribe:70")} />
        </View>
        <ThumbStoryScroll isRelatedStory data={stories} onCardPress={onCardPress} />
      </View>
    </WithRelatedStoriesScreenStates>
  );
}
