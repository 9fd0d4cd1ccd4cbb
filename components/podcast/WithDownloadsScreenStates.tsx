import type { PropsWithChildren } from "react";

import { useUserStatus } from "../../data/session/useUserStatus";
import { useTranslation } from "../../i18n/useTranslation";
import { EmptyState } from "../loading/EmptyState";

const loggedOutImage = require("../../src/assets/images/logged_out.webp");
const noDownloadsImage = require("../../src/assets/images/queue_state.webp");

/** Wraps the list of downloads. Renders an empty state instead if there are none. */
export function WithDownloadsScreenStates({ isEmpty, children }: PropsWithChildren<{ isEmpty: boolean }>) {
  const { t } = useTranslation();
  const { isSignedIn } = useUserStatus();
  if (!isEmpty) return children;
  return isSignedIn ? (
    <EmptyState
      vector={noDownloadsImage}
      title={t("emptystate:downloadTitle2")}
      des={t("emptystate:downloadDescription2")}
    />
  ) : (
    <EmptyState
      vector={loggedOutImage}
      title={t("emptystate:downloadTitle1")}
      des={t("emptystate:downloadDescription1")}
    />
  );
}
