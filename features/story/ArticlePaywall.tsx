import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { Button } from "../../components/Button";
import { Sheet } from "../../components/overlay/Sheet";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { isSubscriberOnly, showSubscription } from "../../data/config/features";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";

interface ArticlePaywallProps {
  visible: boolean;
  onClose: () => void;
  storyId?: string;
  token?: string;
}

/** Says what it takes to read on. */
export function ArticlePaywall({ visible, onClose, storyId, token }: ArticlePaywallProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space, touch } = useRhythm();
  const { text } = useTextLevels();
  const { isLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn"] });

  const leaveFor = (go: () => void) => () => {
    onClose();
    go();
  };
  const logIn = leaveFor(() => navigate("Auth", { navigateTo: "StoryDetail", navigateParams: { storyId, token } }));
  return (
    <Sheet visible={visible} title={t("story:forSubscribers")} onClose={onClose}>
      <View style={{ gap: space.near }}>
        <Text set={`regular.${text}`} style={{ marginBottom: space.near }}>
          {t("story:forSubscribersText")}
        </Text>
        {showSubscription && !isSubscriberOnly ? (
          <Button fullWidth border value={t("common:SubscribeNow")} onClick={leaveFor(() => navigate("Subscribe"))} />
        ) : null}
        {isLoggedIn ? null : (
          <Press onPress={logIn} style={{ minHeight: touch, justifyContent: "center", alignItems: "center" }}>
            <Text set={`medium.${text}`} tone="accent">
              {t("story:haveSubscription")}
            </Text>
          </Press>
        )}
      </View>
    </Sheet>
  );
}
