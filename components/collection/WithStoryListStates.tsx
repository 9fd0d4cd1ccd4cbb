import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { RequestStates, type RequestStatesProps } from "../loading/RequestStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFound = require("../../src/assets/images/nothing_found.webp");

interface WithStoryListStatesProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** False for a list that no big card leads. */
  hasLead?: boolean;
}

/** In place of a list of stories: the shape of one that loads, or why there is none. */
export function WithStoryListStates({ hasLead = true, ...props }: WithStoryListStatesProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <RequestStates
      {...props}
      emptyState={{ vector: nothingFound, title: t("app:noStories") }}
      skeleton={
        <View style={{ paddingTop: space.xl }}>
          <StorySkeleton hasLead={hasLead} rows={hasLead ? 3 : 6} />
        </View>
      }
    />
  );
}
