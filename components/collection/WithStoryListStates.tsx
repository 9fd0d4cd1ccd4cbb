import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { RequestStates, type RequestStatesProps } from "../loading/RequestStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFoundImage = require("../../src/assets/images/nothing_found.webp");

interface StoryListStatesProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Set to false for lists that don't start with a large card. */
  hasLeadCard?: boolean;
}

/** Shows a skeleton, an empty state or an error in place of a story list that has no stories. */
export function WithStoryListStates({ hasLeadCard = true, ...props }: StoryListStatesProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <RequestStates
      {...props}
      emptyState={{ vector: nothingFoundImage, title: t("app:noStories") }}
      skeleton={
        <View style={{ paddingTop: space.xl }}>
          <StorySkeleton hasLeadCard={hasLeadCard} rowCount={hasLeadCard ? 3 : 6} />
        </View>
      }
    />
  );
}
