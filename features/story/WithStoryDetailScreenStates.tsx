import type { PropsWithChildren } from "react";

import { RequestStates } from "../../components/loading/RequestStates";
import { useTranslation } from "../../i18n/useTranslation";
import { StoryPageSkeleton } from "./StoryPageSkeleton";

interface StatesProps extends PropsWithChildren {
  loading?: boolean;
  isEmpty?: boolean;
  /** The last request for the story failed, with this status. */
  failedWith?: number;
  onRefresh?: () => void;
}

const vector = require("../../src/assets/images/queue_state.webp");

/** The shape of a story while it can still come, or the word that there is none. */
export function WithStoryDetailScreenStates({
  loading = true,
  isEmpty = false,
  failedWith,
  onRefresh = () => undefined,
  children,
}: StatesProps) {
  const { t } = useTranslation();
  if (!loading && !isEmpty) return children;
  const title = t("app:storyNotFound");
  return (
    <RequestStates
      result={{ loader: loading, failedWith }}
      skeleton={<StoryPageSkeleton />}
      emptyState={{ vector, title }}
      errorState={{ vector, title, des: t("app:failed") }}
      onRefresh={onRefresh}
    />
  );
}
