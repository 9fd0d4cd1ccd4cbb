import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { isSubscriberOnly, showSubscription } from "../../data/config/features";
import { useLogoutHook, useToggleLoginModalHook } from "../../data/hooksIndex";
import type { CmsStory } from "../../data/records/story";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { Button } from "../Button";
import { TextButton } from "../TextButton";
import { Sheet } from "../overlay/Sheet";
import { PlanCards } from "../plans/PlanCards";
import { usePlanSelection, type PlanSelectionOptions } from "../plans/usePlanSelection";
import { Text } from "../text/Text";
import { usePaywallAnalytics } from "./usePaywallAnalytics";

export interface ArticlePaywallProps {
  visible: boolean;
  /** What only subscribers may do: read the story, hear the episode, write a comment. */
  locked: "story" | "episode" | "comment";
  /** The story that it lies over. */
  story?: Partial<CmsStory>;
  /** Where a login leads back to when the screen beneath has gone meanwhile. */
  returnTo?: PlanSelectionOptions["returnTo"];
  onClose: () => void;
  /** Leaves the locked page, where the sheet lies over one. */
  onGoback?: () => void;
}

/** What it takes to go on: the plans, or a login with the subscription that somebody has. */
export function ArticlePaywall({
  visible,
  locked,
  story,
  returnTo = { navigateTo: "Home" },
  onClose,
  onGoback,
}: ArticlePaywallProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { isSignedIn, isSubscriber } = useUserStatus();
  const { onOpenLogin } = useToggleLoginModalHook();
  const isShown = visible && !isSubscriber;
  const reportClosed = usePaywallAnalytics(isShown, story);

  const { selectPlan, pressed, cancelSelection, confirmModal } = usePlanSelection({
    kind: "subscription",
    returnTo,
    onContinue: onClose,
  });
  const goLogIn = () => {
    onClose();
    navigate("Auth", returnTo);
  };
  // The subscription belongs to another account than the one in use.
  const { onLogout, logoutLoader } = useLogoutHook({ onLogoutSuccess: goLogIn });

  const leave = onGoback && (() => void reportClosed().then(onGoback));

  return (
    <>
      <Sheet
        visible={isShown}
        title={t(`locked:${locked}`)}
        actions={leave ? <TextButton value={t("header:back")} onClick={leave} /> : undefined}
        onClose={() => {
          cancelSelection();
          onClose();
          void reportClosed();
        }}
      >
        <View style={{ gap: space.md }}>
          <View style={{ gap: space.xs }}>
            <Text variant="semiBold.text" tone="accent">
              {t("homePage:expHeaderLoggedbutNotSub")}
            </Text>
            <Text variant="regular.text">{t("homePage:expLoggedbutNotSub")}</Text>
          </View>
          {showSubscription && !isSubscriberOnly ? (
            <PlanCards kind="subscription" pendingPlanId={pressed} onSelect={selectPlan} />
          ) : null}
          {isSignedIn ? null : (
            <Button
              fullWidth
              border
              value={t("homePage:expNotLoggedInBtn")}
              onClick={() => {
                onClose();
                onOpenLogin(returnTo);
              }}
            />
          )}
          <TextButton
            value={t("messages:17")}
            disabled={logoutLoader}
            onClick={() => (isSignedIn ? onLogout(true) : goLogIn())}
          />
        </View>
      </Sheet>
      {confirmModal}
    </>
  );
}
