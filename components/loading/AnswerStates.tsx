import { useOnline } from "../../data/state/useOnline";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { EmptyState } from "./EmptyState";
import { TryAgain } from "./TryAgain";

const offline = require("../../src/assets/images/offline.webp");
const unreachable = require("../../src/assets/images/nothing_found.webp");

export interface AnswerStatesProps {
  /** How the request stands: a slice of the store. */
  answer: { loader?: boolean; failedWith?: number };
  /** The shape of what comes. */
  skeleton: ReactNode;
  /** What it says when a service has answered that there is none. */
  nothing: Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> | ReactNode;
  /** What can't be had for now, when it isn't stories. */
  failed?: string;
  onRefresh: () => void;
}

const isPanel = (nothing: AnswerStatesProps["nothing"]): nothing is ComponentProps<typeof EmptyState> =>
  typeof nothing === "object" && nothing !== null && "title" in nothing;

/** What stands in place of an answer that isn't there: the shape of it while it loads, or why it is missing. */
export function AnswerStates({ answer, skeleton, nothing, failed, onRefresh }: AnswerStatesProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const isOnline = useOnline();

  if (answer.loader) return skeleton;
  if (isOnline && answer.failedWith === undefined)
    return isPanel(nothing) ? <EmptyState {...nothing} /> : (nothing as ReactNode);
  return (
    <View style={[styles.panel, { padding: space.edge }]}>
      {isOnline ? (
        <TryAgain vector={unreachable} title={failed ?? t("app:failed")} onRefresh={onRefresh} />
      ) : (
        <EmptyState vector={offline} title={t("frontPage:offlineTitle")} des={t("app:offlineHint")} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flexGrow: 1, justifyContent: "center" } });
