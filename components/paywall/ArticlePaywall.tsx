import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { isSubscriberOnly, showSubscription } from "../../data/config/features";
import { useLogoutHook, useToggleLoginModalHook } from "../../data/hooksIndex";
import type { CmsStory } from "../../data/records/story";
import { useReader } from "../../data/session/useReader";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { Button } from "../Button";
import { Sheet } from "../overlay/Sheet";
import { PlanCards } from "../plans/PlanCards";
import { usePlanChoice, type PlanChoice } from "../plans/usePlanChoice";
import { QuietButton } from "../QuietButton";
import { Text } from "../text/Text";
import { usePaywallReports } from "./usePaywallReports";

export interface ArticlePaywallProps {
  visible: boolean;
  /** What only subscribers may do: read the story, hear the episode, write a comment. */
  locked: "story" | "episode" | "comment";
  /** The story that it lies over. */
  story?: Partial<CmsStory>;
  /** Where a login leads back to when the screen beneath has gone meanwhile. */
  returnTo?: PlanChoice["returnTo"];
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
  const { space } = useRhythm();
  const { isSignedIn, isSubscriber } = useReader();
  const { onOpenLogin } = useToggleLoginModalHook();
  const isShown = visible && !isSubscriber;
  const reportClosed = usePaywallReports(isShown, story);

  const { choose, pressed, forget, question } = usePlanChoice({ kind: "subscription", returnTo, onDecided: onClose });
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
        actions={leave ? <QuietButton value={t("header:back")} onClick={leave} /> : undefined}
        onClose={() => {
          forget();
          onClose();
          void reportClosed();
        }}
      >
        <View style={{ gap: space.apart }}>
          <View style={{ gap: space.close }}>
            <Text set="semiBold.text" tone="accent">
              {t("homePage:expHeaderLoggedbutNotSub")}
            </Text>
            <Text set="regular.text">{t("homePage:expLoggedbutNotSub")}</Text>
          </View>
          {showSubscription && !isSubscriberOnly ? (
            <PlanCards kind="subscription" pressed={pressed} onChoose={choose} />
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
          <QuietButton
            value={t("messages:17")}
            disabled={logoutLoader}
            onClick={() => (isSignedIn ? onLogout(true) : goLogIn())}
          />
        </View>
      </Sheet>
      {question}
    </>
  );
}
