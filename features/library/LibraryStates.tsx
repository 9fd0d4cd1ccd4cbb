import { useNavigation } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../../components/Button";
import { StorySkeleton } from "../../components/collection/StorySkeleton";
import { AnswerStates } from "../../components/loading/AnswerStates";
import { EmptyState } from "../../components/loading/EmptyState";
import { TryAgain } from "../../components/loading/TryAgain";
import { useReader } from "../../data/session/useReader";
import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useToastHook } from "../../theme/shell/useToastHook";
import { useRhythm } from "../../theme/useRhythm";

const picture = require("../../src/assets/images/logged_out.webp");

type Panel = Pick<ComponentProps<typeof EmptyState>, "title" | "des">;

export interface LibraryStatesProps extends Pick<ComponentProps<typeof AnswerStates>, "answer" | "onRefresh"> {
  /** The copies on the phone were looked through. */
  isRead: boolean;
  currentTab: string;
  loggedOut: Panel;
  nothing: Panel;
}

/** In place of the reader's stories: their shape while they load, or why there are none and what can be done. */
export function LibraryStates({ isRead, currentTab, loggedOut, nothing, answer, onRefresh }: LibraryStatesProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { isSignedIn } = useReader();
  const isOnline = useOnline();
  const { errorToast } = useToastHook();
  const panel = [styles.panel, { padding: space.edge }];
  const skeleton = <StorySkeleton hasLead={false} rows={7} />;

  if (!isSignedIn)
    return (
      <View style={panel}>
        <View>
          <EmptyState vector={picture} {...loggedOut} />
        </View>
        <Button
          fullWidth
          border
          value={t("emptystate:savedBtn1")}
          onClick={() => navigate("Auth", { navigateTo: "Saved", navigateParams: { currentTab } })}
        />
      </View>
    );
  if (isOnline)
    return (
      <AnswerStates
        answer={answer}
        skeleton={skeleton}
        nothing={{ vector: picture, ...nothing }}
        failed={t("saved:failed")}
        onRefresh={onRefresh}
      />
    );
  return isRead ? (
    <View style={panel}>
      <TryAgain
        vector={picture}
        title={t("frontPage:offlineTitle")}
        des={t("saved:nothingKept")}
        onRefresh={() => errorToast(t("messages:10"))}
      />
    </View>
  ) : (
    skeleton
  );
}

const styles = StyleSheet.create({ panel: { flexGrow: 1, justifyContent: "center" } });
