import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { AnswerStates, type AnswerStatesProps } from "../loading/AnswerStates";
import { StorySkeleton } from "./StorySkeleton";

const nothingFound = require("../../src/assets/images/nothing_found.webp");

/** In place of a list of stories: the shape of one that loads, or why there is none. */
export function WithStoryListStates(props: Pick<AnswerStatesProps, "answer" | "onRefresh">) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <AnswerStates
      {...props}
      nothing={{ vector: nothingFound, title: t("app:noStories") }}
      skeleton={
        <View style={{ paddingTop: space.part }}>
          <StorySkeleton rows={3} />
        </View>
      }
    />
  );
}
