import type { PropsWithChildren } from "react";

import { RequestStates } from "../../components/loading/RequestStates";
import { useTranslation } from "../../i18n/useTranslation";
import { StoryPageSkeleton } from "./StoryPageSkeleton";

interface StoryDetailScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  isEmpty?: boolean;
  /** HTTP status of the last request if it failed, or 0 if there was no response. */
  httpErrorStatus?: number;
  onRefresh?: () => void;
}

const emptyImage = require("../../src/assets/images/queue_state.webp");

/** Wraps the story screen. Replaces it with a skeleton while the story loads, or with an empty or error state. */
export function WithStoryDetailScreenStates({
  loading = true,
  isEmpty = false,
  httpErrorStatus,
  onRefresh = () => undefined,
  children,
}: StoryDetailScreenStatesProps) {
  const { t } = useTranslation();
  if (!loading && !isEmpty) return children;
  const title = t("app:storyNotFound");
  return (
    <RequestStates
      result={{ loader: loading, httpErrorStatus }}
      skeleton={<StoryPageSkeleton />}
      emptyState={{ vector: emptyImage, title }}
      errorState={{ vector: emptyImage, title, des: t("app:failed") }}
      onRefresh={onRefresh}
    />
  );
}
