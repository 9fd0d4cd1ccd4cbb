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

/** Props of the paywall for stories, podcast episodes and comments. */
export interface ArticlePaywallProps {
  visible: boolean;
  /** Kind of content that needs a subscription. */
  lockedContent: "story" | "episode" | "comment";
  /** Story behind the paywall. */
  story?: Partial<CmsStory>;
  /** Screen that opens after a login. */
  returnTo?: PlanSelectionOptions["returnTo"];
  onClose: () => void;
  /** Closes the screen behind the paywall, because the content of that screen is locked. */
  onGoback?: () => void;
}

/** Paywall that offers subscription plans, and a login for users who already have a subscription. */
export function ArticlePaywall({
  visible,
  lockedContent,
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
  const reportPaywallClosed = usePaywallAnalytics(isShown, story);

  const { selectPlan, pendingPlanId, cancelSelection, confirmModal } = usePlanSelection({
    kind: "subscription",
    returnTo,
    onOpenNextStep: onClose,
  });
  const openLogin = () => {
    onClose();
    navigate("Auth", returnTo);
  };
  // Lets users switch to another account that has a subscription.
  const { onLogout, logoutLoader } = useLogoutHook({ onLogoutSuccess: openLogin });

  const goBack = onGoback && (() => void reportPaywallClosed().then(onGoback));

  return (
    <>
      <Sheet
        visible={isShown}
        title={t(`locked:${lockedContent}`)}
        actions={goBack ? <TextButton value={t("header:back")} onPress={goBack} /> : undefined}
        onClose={() => {
          cancelSelection();
          onClose();
          void reportPaywallClosed();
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
            <PlanCards kind="subscription" pendingPlanId={pendingPlanId} onSelect={selectPlan} />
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
            onPress={() => (isSignedIn ? onLogout(true) : openLogin())}
          />
        </View>
      </Sheet>
      {confirmModal}
    </>
  );
}
