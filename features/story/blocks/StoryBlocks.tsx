import { memo, type ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import { SectionErrorBoundary } from "../../../components/SectionErrorBoundary";
import { AppNewsLetters } from "../../../components/newsletters/AppNewsLetters";
import { Text } from "../../../components/text/Text";
import { useRenderedCount } from "../../../components/useRenderedCount";
import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { isEqualExcept } from "../../../data/utilities/isEqualExcept";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { PageColumn } from "../PageColumn";
import { StoryCard } from "../elements/StoryCard";
import { LiveCard } from "../inserts/LiveCard";
import { NewsLetterCard } from "../inserts/NewsLetterCard";
import { StoryTags } from "../inserts/StoryTags";
import { SubscriptionAppealCTA } from "../inserts/SubscriptionAppealCTA";
import type { CardRefs } from "../positions";
import { DOT, type StoryBlock } from "./storyBlockList";

interface SharedBlockProps {
  story: Partial<CmsStory>;
  isSubscribbedUser: boolean;
  /** Element that the template already shows above the headline, so it isn't repeated in the text. */
  excludedElement?: CmsStoryElement;
  /** `LiveBlock` adds its view to this map, so that the screen can measure the entries of a live blog. */
  cardRefs?: CardRefs;
}

type BlockProps<Kind extends StoryBlock["kind"]> = SharedBlockProps & { block: Extract<StoryBlock, { kind: Kind }> };

/** The bullet next to a card of a listicle: a number or a dot. */
function BulletType({ marker }: { marker: string }) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const size = typography.semiBold.h4.fontSize * 0.6;
  if (marker === DOT)
    return (
      <View style={{ width: size, height: size, borderRadius: size, marginTop: size, backgroundColor: colors.red }} />
    );
  return (
    <Text variant="semiBold.h4" tone="signal">
      {marker}
    </Text>
  );
}

function CardBlock({ block: { card, marker }, ...sharedProps }: BlockProps<"card">) {
  const { typography } = useFontStyleHooks();
  const { space } = useSpacing();
  const content = <StoryCard {...sharedProps} card={card} hasMarker={Boolean(marker)} />;
  return (
    <PageColumn>
      {marker ? (
        <View style={[styles.listRow, { paddingTop: space.lg }]}>
          <View style={{ width: typography.semiBold.h4.fontSize * 1.9 }}>
            <BulletType marker={marker} />
          </View>
          <View style={styles.listContent}>{content}</View>
        </View>
      ) : (
        content
      )}
    </PageColumn>
  );
}

function LiveBlock({ block: { card, isLastCard }, cardRefs, ...sharedProps }: BlockProps<"liveCard">) {
  const { space } = useSpacing();
  const setCardView = (view: View | null) => {
    if (view) cardRefs?.set(card.id, view);
    else cardRefs?.delete(card.id);
  };
  return (
    <PageColumn>
      {/* The negative margin closes the gap between two entries, so that the timeline is continuous. */}
      <View ref={setCardView} collapsable={false} style={{ marginBottom: isLastCard ? 0 : -space.lg }}>
        <LiveCard {...sharedProps} card={card} hasMarker />
      </View>
    </PageColumn>
  );
}

function NewslettersBlock({ block: { titles, isLiveStory } }: BlockProps<"newsletters">) {
  const hasSeveralNewsletters = titles.length > 1;
  if (hasSeveralNewsletters && !isLiveStory) return <AppNewsLetters isStroryPage newslettersToShow={titles} />;
  return (
    <PageColumn>
      {hasSeveralNewsletters ? (
        <AppNewsLetters isStroryPage noPadding newslettersToShow={titles} />
      ) : (
        <NewsLetterCard newslettersToShow={titles[0]} isStroryPage={!isLiveStory} />
      )}
    </PageColumn>
  );
}

const AppealBlock = ({ block }: BlockProps<"appeal">) => (
  <PageColumn>
    <SubscriptionAppealCTA subAppeal={block.appealName} />
  </PageColumn>
);

const TagsBlock = ({ story }: BlockProps<"tags">) => (
  <PageColumn>
    <StoryTags story={story} />
  </PageColumn>
);

const blockComponents: { readonly [Kind in StoryBlock["kind"]]: ComponentType<BlockProps<Kind>> } = {
  card: CardBlock,
  liveCard: LiveBlock,
  newsletters: NewslettersBlock,
  appeal: AppealBlock,
  tags: TagsBlock,
};

/**
 * Fields of `story` that change with every update of a live blog. Blocks don't read them, so they needn't re-render
 * when these fields change.
 */
const ignoredStoryFields: readonly string[] = ["cards", "last-published-at", "published-at", "read-time"];

type AnyBlockProps = SharedBlockProps & { block: StoryBlock };

/**
 * Only re-renders when its content changes, because live blogs have hundreds of blocks, and a re-render could interrupt
 * a video.
 */
const Block = memo(
  function Block(props: AnyBlockProps) {
    const BlockComponent = blockComponents[props.block.kind] as ComponentType<AnyBlockProps>;
    return (
      <SectionErrorBoundary resetKey={props.block}>
        <BlockComponent {...props} />
      </SectionErrorBoundary>
    );
  },
  (previous, next) =>
    isEqualExcept(previous, next, ["block", "story"]) &&
    isEqualExcept(previous.block, next.block, []) &&
    isEqualExcept(previous.story, next.story, ignoredStoryFields),
);

/** Renders the first blocks immediately and adds the others in steps, so that long stories open quickly. */
export function StoryBlocks({ blocks, ...sharedProps }: SharedBlockProps & { blocks: readonly StoryBlock[] }) {
  const { space } = useSpacing();
  const renderedBlockCount = useRenderedCount(blocks.length, 2, 2);
  return (
    <View style={{ gap: space.lg }}>
      {blocks.slice(0, renderedBlockCount).map((block) => (
        <Block key={block.key} {...sharedProps} block={block} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ listRow: { flexDirection: "row" }, listContent: { flex: 1 } });
