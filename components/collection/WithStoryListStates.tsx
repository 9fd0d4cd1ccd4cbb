import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { EmptyState } from "../loading/EmptyState";
import { WithScreenStates } from "../loading/WithScreenStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFound = require("../../src/assets/images/nothing_found.webp");

function LoadingState() {
  const { space } = useRhythm();
  return (
    <View style={{ paddingTop: space.part }}>
      <StorySkeleton rows={3} />
    </View>
  );
}

function RenderEmptyState({ isFailed }: { isFailed: boolean }) {
  const { t } = useTranslation();
  if (isFailed) return <EmptyState vector={nothingFound} title={t("app:failed")} des={t("app:failedHint")} />;
  return <EmptyState vector={nothingFound} title={t("app:noStories")} />;
}

interface WithStoryListStatesProps extends PropsWithChildren {
  loading: boolean;
  isEmpty: boolean;
  /** It is empty because no answer came. */
  isFailed?: boolean;
}

/** A list of stories, or the shape of one that loads, or why there is none. */
export function WithStoryListStates({ isFailed = false, ...props }: WithStoryListStatesProps) {
  return (
    <WithScreenStates
      {...props}
      renderLoadingState={() => <LoadingState />}
      renderEmptyState={() => <RenderEmptyState isFailed={isFailed} />}
    />
  );
}
