import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { isSubscriberOnly, showSubscription } from "../data/config/features";
import type { RouteParams } from "../data/records/routes";
import { DASHBOARD_REDUCER, useQuery } from "../data/store";
import { useTranslation } from "../i18n/useTranslation";
import { useRhythm } from "../theme/useRhythm";
import { useTextLevels } from "../theme/useTextLevels";
import { Button } from "./Button";
import { Sheet } from "./overlay/Sheet";
import { Press } from "./Press";
import { Text } from "./text/Text";

interface LockedSheetProps {
  visible: boolean;
  /** What only subscribers may do: read the story, hear the episode, write a comment. */
  locked: "story" | "episode" | "comment";
  /** Where a login leads back to. */
  returnTo?: RouteParams["Auth"];
  onClose: () => void;
}

/** Says what it takes to go on. */
export function LockedSheet({ visible, locked, returnTo, onClose }: LockedSheetProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space, touch } = useRhythm();
  const { text } = useTextLevels();
  const { isLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn"] });

  const leaveFor = (go: () => void) => () => {
    onClose();
    go();
  };
  return (
    <Sheet visible={visible} title={t(`locked:${locked}`)} onClose={onClose}>
      <View style={{ gap: space.near }}>
        <Text set={`regular.${text}`} style={{ marginBottom: space.near }}>
          {t(`locked:${locked}Text`)}
        </Text>
        {showSubscription && !isSubscriberOnly ? (
          <Button fullWidth border value={t("common:SubscribeNow")} onClick={leaveFor(() => navigate("Subscribe"))} />
        ) : null}
        {isLoggedIn ? null : (
          <Press
            onPress={leaveFor(() => navigate("Auth", returnTo))}
            style={{ minHeight: touch, justifyContent: "center", alignItems: "center" }}
          >
            <Text set={`medium.${text}`} tone="accent">
              {t("locked:haveSubscription")}
            </Text>
          </Press>
        )}
      </View>
    </Sheet>
  );
}
