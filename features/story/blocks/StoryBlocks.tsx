import { memo, type ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import { AppNewsLetters } from "../../../components/newsletters/AppNewsLetters";
import { SafetyNet } from "../../../components/SafetyNet";
import { Text } from "../../../components/text/Text";
import { useSteps } from "../../../components/useSteps";
import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { isSameBut } from "../../../data/utilities/isSameBut";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { StoryCard } from "../elements/StoryCard";
import { LiveCard } from "../inserts/LiveCard";
import { NewsLetterCard } from "../inserts/NewsLetterCard";
import { StoryTags } from "../inserts/StoryTags";
import { SubscriptionAppealCTA } from "../inserts/SubscriptionAppealCTA";
import { PageColumn } from "../PageColumn";
import type { CardPlaces } from "../positions";
import { DOT, type StoryBlock } from "./storyBlocks";

interface BlocksProps {
  story: Partial<CmsStory>;
  isSubscribbedUser: boolean;
  /** The template shows it above. */
  elementAbove?: CmsStoryElement;
  /** Takes note of a live blog's entries. */
  cardPlaces?: CardPlaces;
}

type BlockProps<Kind extends StoryBlock["kind"]> = BlocksProps & { block: Extract<StoryBlock, { kind: Kind }> };

function BulletType({ marker }: { marker: string }) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const size = typography.semiBold.h4.fontSize * 0.6;
  if (marker === DOT)
    return (
      <View style={{ width: size, height: size, borderRadius: size, marginTop: size, backgroundColor: colors.red }} />
    );
  return (
    <Text set="semiBold.h4" tone="signal">
      {marker}
    </Text>
  );
}

function CardBlock({ block: { card, marker }, ...given }: BlockProps<"card">) {
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  const content = <StoryCard {...given} card={card} hasSign={Boolean(marker)} />;
  return (
    <PageColumn>
      {marker ? (
        <View style={[styles.listed, { paddingTop: space.edge }]}>
          <View style={{ width: typography.semiBold.h4.fontSize * 1.9 }}>
            <BulletType marker={marker} />
          </View>
          <View style={styles.words}>{content}</View>
        </View>
      ) : (
        content
      )}
    </PageColumn>
  );
}

function LiveBlock({ block: { card, isLastCard }, cardPlaces, ...given }: BlockProps<"liveCard">) {
  const { space } = useRhythm();
  const note = (place: View | null) => {
    if (place) cardPlaces?.set(card.id, place);
    else cardPlaces?.delete(card.id);
  };
  return (
    <PageColumn>
      {/* The timeline runs on to the next entry. */}
      <View ref={note} collapsable={false} style={{ marginBottom: isLastCard ? 0 : -space.edge }}>
        <LiveCard {...given} card={card} hasSign />
      </View>
    </PageColumn>
  );
}

function NewslettersBlock({ block: { titles, isLive } }: BlockProps<"newsletters">) {
  const hasSeveral = titles.length > 1;
  if (hasSeveral && !isLive) return <AppNewsLetters isStroryPage newslettersToShow={titles} />;
  return (
    <PageColumn>
      {hasSeveral ? (
        <AppNewsLetters isStroryPage noPadding newslettersToShow={titles} />
      ) : (
        <NewsLetterCard newslettersToShow={titles[0]} isStroryPage={!isLive} />
      )}
    </PageColumn>
  );
}

const AppealBlock = ({ block }: BlockProps<"appeal">) => (
  <PageColumn>
    <SubscriptionAppealCTA subAppeal={block.name} />
  </PageColumn>
);

const TagsBlock = ({ story }: BlockProps<"tags">) => (
  <PageColumn>
    <StoryTags story={story} />
  </PageColumn>
);

const renderers: { readonly [Kind in StoryBlock["kind"]]: ComponentType<BlockProps<Kind>> } = {
  card: CardBlock,
  liveCard: LiveBlock,
  newsletters: NewslettersBlock,
  appeal: AppealBlock,
  tags: TagsBlock,
};

/** Changes with every update of a live blog, and none of its blocks shows it. */
const ofTheWhole: readonly string[] = ["cards", "last-published-at", "published-at", "read-time"];

type AnyBlockProps = BlocksProps & { block: StoryBlock };

/** A block that an update leaves as it was isn't drawn again: a video in it plays on, and hundreds take no time. */
const Block = memo(
  function Block(props: AnyBlockProps) {
    const Kind = renderers[props.block.kind] as ComponentType<AnyBlockProps>;
    return (
      <SafetyNet shows={props.block}>
        <Kind {...props} />
      </SafetyNet>
    );
  },
  (one, other) =>
    isSameBut(one, other, ["block", "story"]) &&
    isSameBut(one.block, other.block, []) &&
    isSameBut(one.story, other.story, ofTheWhole),
);

/** The story's body. A long one is there as soon as a short one. */
export function StoryBlocks({ blocks, ...given }: BlocksProps & { blocks: readonly StoryBlock[] }) {
  const { space } = useRhythm();
  const count = useSteps(blocks.length, 2, 2);
  return (
    <View style={{ gap: space.edge }}>
      {blocks.slice(0, count).map((block) => (
        <Block key={block.key} {...given} block={block} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ listed: { flexDirection: "row" }, words: { flex: 1 } });
