import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { CentredText } from "../text/CentredText";
import { EmptyState } from "./EmptyState";
import { TryAgain } from "./TryAgain";

const unreachable = require("../../src/assets/images/nothing_found.webp");

type Panel = Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des">;

export interface AnswerStatesProps {
  /** How the request stands: a slice of the store. */
  answer: { loader?: boolean; failedWith?: number };
  /** The shape of what comes. */
  skeleton: ReactNode;
  /** What it says when a service has answered that there is none. */
  nothing: Panel | ReactNode;
  /** What it says when none has answered: what can't be had for now, when it isn't stories. */
  failed?: string | Panel;
  onRefresh: () => void;
}

const isPanel = (nothing: AnswerStatesProps["nothing"]): nothing is Panel =>
  typeof nothing === "object" && nothing !== null && "title" in nothing;

function OfflineNotice() {
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <View accessibilityLiveRegion="polite" style={{ padding: space.edge, paddingTop: space.part, gap: space.near }}>
      <CentredText accessibilityRole="header" set="medium.h5" tone="accent">
        {t("frontPage:offlineTitle")}
      </CentredText>
      <CentredText set="regular.h7">{t("app:offlineHint")}</CentredText>
    </View>
  );
}

/** What stands in place of an answer that isn't there: the shape of it while it can still come, or why it is missing. */
export function AnswerStates({ answer, skeleton, nothing, failed, onRefresh }: AnswerStatesProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const isOnline = useOnline();

  if (!isOnline)
    return (
      <>
        <OfflineNotice />
        {skeleton}
      </>
    );
  if (answer.loader) return skeleton;
  if (answer.failedWith === undefined || answer.failedWith === 404)
    return isPanel(nothing) ? <EmptyState {...nothing} /> : (nothing as ReactNode);
  const panel = typeof failed === "object" ? failed : { title: failed ?? t("app:failed") };
  return (
    <View style={[styles.panel, { padding: space.edge }]}>
      <TryAgain vector={unreachable} {...panel} onRefresh={onRefresh} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, justifyContent: "center" },
});
