import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { RequestStates, type RequestStatesProps } from "../loading/RequestStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFoundImage = require("../../src/assets/images/nothing_found.webp");

interface WithStoryListStatesProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Set to false for lists that don't start with a large card. */
  hasLeadCard?: boolean;
}

/** Skeleton, empty state or error of a list of stories. */
export function WithStoryListStates({ hasLeadCard = true, ...props }: WithStoryListStatesProps) {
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
