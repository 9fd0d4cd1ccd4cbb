import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../../components/Button";
import { PressableOpacity } from "../../components/PressableOpacity";
import { ScrollPage } from "../../components/ScrollPage";
import { Title } from "../../components/Title";
import { CheckBox } from "../../components/form/CheckBox";
import { RequestStates } from "../../components/loading/RequestStates";
import { WithAddressScreenStates } from "../../components/loading/WithAddressScreenStates";
import { Text } from "../../components/text/Text";
import type { Newsletter } from "../../data/config/newsletters";
import type { NewsletterChange } from "../../data/records/newsletter";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import type { useNewslettersHook } from "./useNewslettersHook";

interface NewsletterRowProps {
  newsletter: Newsletter;
  isSubscribed: boolean;
  onToggle: () => void;
  /** Opens the latest issue of the newsletter. */
  onSeeLatest: (url: string) => void;
}

function NewsletterRow({ newsletter, isSubscribed, onToggle, onSeeLatest }: NewsletterRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize, hairline } = useSpacing();
  const { title, description, latestNewsletterUrl } = newsletter;
  return (
    <View
      style={{ paddingVertical: space.sm, borderBottomWidth: hairline, borderBottomColor: colors.NEUTRAL.neutral7 }}
    >
      <CheckBox
        isControlLast
        label={title}
        accessibilityLabel={`${isSubscribed ? "subscribed" : "not subscribed"} to the newsletter of ${title}`}
        isOn={isSubscribed}
        onToggle={onToggle}
      />
      <Text variant="regular.text" tone="quiet">
        {description}
      </Text>
      <PressableOpacity
        accessibilityLabel={`${title} latest newsletter`}
        accessibilityHint={`opens up the latest newsletters of ${title}`}
        onPress={() => onSeeLatest(latestNewsletterUrl)}
        style={[styles.link, { minHeight: minTouchSize }]}
      >
        <Text variant="medium.text" tone="accent" style={styles.underlined}>
          {t("settings:SeeTheLatest")}
        </Text>
      </PressableOpacity>
    </View>
  );
}

interface ManageNewsletterLayoutProps extends Pick<
  ReturnType<typeof useNewslettersHook>,
  | "newsLetterConfig"
  | "newsLettersList"
  | "listRequest"
  | "getNewslettersList"
  | "postNewsletterLoader"
  | "onSubscribeNewsletter"
  | "subscribeStatus"
> {
  isSignedIn: boolean;
  /** Opens the login prompt. */
  onLogin: () => void;
  /** Opens the latest issue of a newsletter. */
  onSeeLatest: (url: string) => void;
}

export function ManageNewsletterLayout(props: ManageNewsletterLayoutProps) {
  const { newsLettersList, listRequest, subscribeStatus, onSubscribeNewsletter, isSignedIn, onLogin } = props;
  const { t } = useTranslation();
  const { space } = useSpacing();
  /** Changes that haven't been submitted yet. */
  const [changes, setChanges] = useState<readonly NewsletterChange[]>([]);

  const isSubscribed = (id: string) => {
    const status =
      changes.find(({ list_id }) => list_id === id)?.status ??
      newsLettersList.find(({ list_id }) => list_id === id)?.subscribed_status;
    return status === subscribeStatus.subscribed;
  };
  const toggleSubscription = (list_id: string) => {
    if (!isSignedIn) return onLogin();
    const change = {
      list_id,
      status: isSubscribed(list_id) ? subscribeStatus.unsubscribed : subscribeStatus.subscribed,
    };
    const hasPendingChange = changes.some((previousChange) => previousChange.list_id === list_id);
    setChanges(
      hasPendingChange
        ? changes.map((previousChange) => (previousChange.list_id === list_id ? change : previousChange))
        : [...changes, change],
    );
  };
  const submit = () =>
    isSignedIn ? onSubscribeNewsletter({ payload: changes, callback: () => setChanges([]) }) : onLogin();

  return (
    <ScrollPage showCTA progressText={props.postNewsletterLoader && t("newsletters:updating")}>
      <Title bigFont value={t("settings:ManageNewsletters")} />
      {listRequest ? (
        <RequestStates
          result={listRequest}
          skeleton={<WithAddressScreenStates loading />}
          emptyState={null}
          errorState={t("settings:listFailed")}
          onRefresh={() => props.getNewslettersList()}
        />
      ) : (
        <View style={{ gap: space.md }}>
          {props.newsLetterConfig.newsletters.map((newsletter) => (
            <NewsletterRow
              key={newsletter.list_id}
              newsletter={newsletter}
              isSubscribed={isSubscribed(newsletter.list_id)}
              onToggle={() => toggleSubscription(newsletter.list_id)}
              onSeeLatest={props.onSeeLatest}
            />
          ))}
          <Button
            fullWidth
            value="Submit"
            accessibilityLabel="submit"
            accessibilityHint="submits the manage newsletters subscriptions"
            disabled={!changes.length}
            onClick={submit}
          />
        </View>
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", justifyContent: "center" },
  underlined: { textDecorationLine: "underline" },
});
