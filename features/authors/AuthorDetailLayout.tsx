import { View } from "react-native";

import { StorySkeleton } from "../../components/collection/StorySkeleton";
import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LongList } from "../../components/list/LongList";
import { AnswerStates } from "../../components/loading/AnswerStates";
import type { PlayStory } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import type { CmsCollection, StoryItem } from "../../data/records/collection";
import type { CmsAuthor } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";

const nobody = require("../../src/assets/images/queue_state.webp");

interface Answer<Data> {
  data: Partial<Data>;
  loader: boolean;
  failedWith?: number;
}

interface AuthorDetailLayoutProps {
  author: Answer<CmsAuthor>;
  stories: Answer<CmsCollection>;
  isRefresh: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onCardPress: (item: StoryItem) => void;
  onPlay: PlayStory;
}

export function AuthorDetailLayout({ author, stories, isRefresh, onRefresh, ...actions }: AuthorDetailLayoutProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { text } = useTextLevels();
  const { name, bio } = author.data;
  const items = (stories.data.items ?? []).filter((item) => item.type !== "collection");

  const skeleton = (
    <View style={{ paddingTop: space.part }}>
      <StorySkeleton hasTitle hasLead={false} rows={6} />
    </View>
  );
  const missing = (
    <AnswerStates
      answer={author}
      skeleton={skeleton}
      nothing={{ vector: nobody, title: t("app:authorNotFound") }}
      failed={t("app:noAuthor")}
      onRefresh={onRefresh}
    />
  );
  const panel = name ? (
    <View style={{ paddingHorizontal: space.edge, paddingTop: space.part, gap: space.apart }}>
      <Title value={name} bigFont />
      {bio ? <Text set={`reading.${text}`}>{bio}</Text> : null}
    </View>
  ) : null;

  return (
    <ContainerView>
      <HomeHeader back />
      <LongList
        rows={items}
        answer={stories}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <StoryRow
            story={item.story}
            showSection
            isLast={index === items.length - 1}
            onPress={() => actions.onCardPress(item)}
            onPlay={actions.onPlay}
          />
        )}
        header={panel ?? (items.length ? missing : null)}
        empty={
          panel ? <AnswerStates answer={stories} skeleton={skeleton} nothing={null} onRefresh={onRefresh} /> : missing
        }
        isRefresh={isRefresh}
        onRefresh={onRefresh}
        onMore={actions.onMore}
      />
    </ContainerView>
  );
}
