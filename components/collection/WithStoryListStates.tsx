import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { AnswerStates, type AnswerStatesProps } from "../loading/AnswerStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFound = require("../../src/assets/images/nothing_found.webp");

interface WithStoryListStatesProps extends Pick<AnswerStatesProps, "answer" | "onRefresh"> {
  /** False for a list that no big card leads. */
  hasLead?: boolean;
}

/** In place of a list of stories: the shape of one that loads, or why there is none. */
export function WithStoryListStates({ hasLead = true, ...props }: WithStoryListStatesProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <AnswerStates
      {...props}
      nothing={{ vector: nothingFound, title: t("app:noStories") }}
      skeleton={
        <View style={{ paddingTop: space.part }}>
          <StorySkeleton hasLead={hasLead} rows={hasLead ? 3 : 6} />
        </View>
      }
    />
  );
}
