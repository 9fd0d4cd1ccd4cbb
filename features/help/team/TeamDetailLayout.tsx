import { StyleSheet, View } from "react-native";

import { StorySkeleton } from "../../../components/collection/StorySkeleton";
import { ContainerView } from "../../../components/ContainerView";
import { GetIcon } from "../../../components/icons/GetIcon";
import { LongList } from "../../../components/list/LongList";
import { AnswerStates } from "../../../components/loading/AnswerStates";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
import type { PlayStory } from "../../../components/story/StoryPlayButton";
import { StoryRow } from "../../../components/story/StoryRow";
import { Text } from "../../../components/text/Text";
import type { CmsCollection, StoryItem } from "../../../data/records/collection";
import type { CmsAuthor } from "../../../data/records/story";
import { reportProblem } from "../../../data/reportProblem";
import { useTranslation } from "../../../i18n/useTranslation";
import { links } from "../../../platform/links/links";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { profileAddress } from "./profileAddress";

const nobody = require("../../../src/assets/images/queue_state.webp");

interface Answer<Data> {
  data: Partial<Data>;
  loader: boolean;
  failedWith?: number;
}

interface TeamDetailLayoutProps {
  author: Answer<CmsAuthor>;
  stories: Answer<CmsCollection>;
  isRefresh: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onClose: () => void;
  onCardPress: (item: StoryItem) => void;
  onPlay: PlayStory;
}

function CloseControl({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { touch } = useRhythm();
  return (
    <Press
      accessibilityLabel="close"
      accessibilityHint="closes the detail modal"
      onPress={onClose}
      style={[styles.close, { minWidth: touch, minHeight: touch }]}
    >
      {GetIcon("x|Feather", colors.black, wp(7))}
    </Press>
  );
}

function Follow({ handle }: { handle: string }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  return (
    <View style={[styles.follow, { gap: wp(6) }]}>
      <Text set="semiBold.h8">Follow</Text>
      <Press
        accessibilityLabel="social media"
        accessibilityHint="opens up the social profile of the member"
        onPress={() => void links.open(profileAddress(handle)).catch(reportProblem)}
        style={[styles.profile, { borderWidth: wp(0.2), borderColor: colors.NEUTRAL.neutral12 }]}
      >
        {GetIcon("twitter|FontAwesome", colors.black, wp(5))}
      </Press>
    </View>
  );
}

function Member({ author }: { author: Partial<CmsAuthor> }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { name, bio, social } = author;
  const handle = social?.twitter?.handle;
  return (
    <View style={{ gap: wp(4) }}>
      <Picture
        source={author["avatar-url"]}
        contentFit="contain"
        style={{ width: "100%", height: wp(55), borderRadius: wp(2), backgroundColor: colors.secondaryBg }}
      />
      <Text accessibilityRole="header" aria-level={1} set="semiBold.h5">
        {name}
      </Text>
      {bio ? <Text set="regular.h7">{bio}</Text> : null}
      {handle ? <Follow handle={handle} /> : null}
    </View>
  );
}

export function TeamDetailLayout({ author, stories, isRefresh, onRefresh, ...actions }: TeamDetailLayoutProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space } = useRhythm();
  const isKnown = Boolean(author.data.name);
  const items = (stories.data.items ?? []).filter((item) => item.type !== "collection");
  const skeleton = <StorySkeleton hasTitle hasLead={false} rows={5} />;

  return (
    <ContainerView>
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
        header={
          <View style={{ paddingHorizontal: space.edge }}>
            <CloseControl onClose={actions.onClose} />
            {isKnown ? <Member author={author.data} /> : null}
            {isKnown && items.length ? (
              <View style={{ marginTop: wp(6), borderTopWidth: 1, borderTopColor: colors.border }} />
            ) : null}
          </View>
        }
        empty={
          <AnswerStates
            answer={isKnown ? stories : author}
            skeleton={skeleton}
            nothing={isKnown ? null : { vector: nobody, title: t("app:authorNotFound") }}
            failed={isKnown ? undefined : t("app:noAuthor")}
            onRefresh={onRefresh}
          />
        }
        isRefresh={isRefresh}
        onRefresh={onRefresh}
        onMore={actions.onMore}
      />
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end", alignItems: "flex-end", justifyContent: "center", marginVertical: 8 },
  follow: { flexDirection: "row", alignItems: "center" },
  profile: { width: 50, height: 50, borderRadius: 25, alignItems: "center", justifyContent: "center" },
});
