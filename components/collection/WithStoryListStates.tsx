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

function RenderEmptyState() {
  const { t } = useTranslation();
  return <EmptyState vector={nothingFound} title={t("app:noStories")} />;
}

/** A list of stories, or the shape of one that loads, or that there is none. */
export function WithStoryListStates(props: PropsWithChildren<{ loading: boolean; isEmpty: boolean }>) {
  return (
    <WithScreenStates
      {...props}
      renderLoadingState={() => <LoadingState />}
      renderEmptyState={() => <RenderEmptyState />}
    />
  );
}
