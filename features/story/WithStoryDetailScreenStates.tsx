import type { PropsWithChildren } from "react";

import { EmptyState } from "../../components/loading/EmptyState";
import { WithScreenStates } from "../../components/loading/WithScreenStates";
import { StoryPageSkeleton } from "./StoryPageSkeleton";

interface StatesProps extends PropsWithChildren {
  loading?: boolean;
  isEmpty?: boolean;
}

const NoStory = () => (
  <EmptyState title="Story Not Found" vector={require("../../src/assets/images/queue_state.webp")} />
);

/** The shape of a story, or the word that there is none. */
export const WithStoryDetailScreenStates = (props: StatesProps) => (
  <WithScreenStates {...props} renderLoadingState={() => <StoryPageSkeleton />} renderEmptyState={() => <NoStory />} />
);
