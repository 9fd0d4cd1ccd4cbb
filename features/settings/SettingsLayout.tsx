import { View } from "react-native";

import { Choices } from "../../components/form/Choices";
import { Switch } from "../../components/form/Switch";
import { LinkRow } from "../../components/LinkRow";
import { ScrollPage } from "../../components/ScrollPage";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { chosenLook } from "../../data/state/shared";
import { useTranslation } from "../../i18n/useTranslation";
import { choose } from "../../theme/appearance/choose";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

type Page = "AppAppearance" | "ManageNewsletter" | "FollowByAuthor" | "FollowBySections" | "FollowByShows";

interface SettingsLayoutProps {
  onOpen: (page: Page) => void;
  isFsSubscribed: boolean;
  onSubscribeFeatureStory: () => void;
}

export function SettingsLayout({ onOpen, isFsSubscribed, onSubscribeFeatureStory }: SettingsLayoutProps) {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { space } = useRhythm();
  const { colorMode = isDark ? "dark" : "light" } = chosenLook.useValue();

  const link = (page: Page, label: string) => (
    <LinkRow
      label={label}
      more={t("ViewAll")}
      accessibilityLabel={`${t("ViewAll")} ${label} page`}
      accessibilityHint={`shows you the ${label} page`}
      onPress={() => onOpen(page)}
    />
  );
  return (
    <ScrollPage showCTA pageName="Settings">
      <View style={{ gap: space.near }}>
        <Title removeSideBar value={t("menu:Appearance")} />
        <Text set="regular.text">{t("menu:theme")}</Text>
        <Choices
          look="segments"
          label={t("menu:theme")}
          choices={[
            { value: "dark", label: t("menu:Dark") },
            { value: "light", label: t("menu:Light") },
            { value: "system", label: t("menu:System") },
          ]}
          chosen={colorMode}
          onChoose={(mode) => choose("colorMode", mode)}
        />
        {link("AppAppearance", t("menu:accessibility"))}
      </View>
      <View style={{ gap: space.near }}>
        <Title removeSideBar value={t("menu:Newsletters")} />
        {link("ManageNewsletter", t("menu:ManageNewsletters"))}
      </View>
      <View style={{ gap: space.near }}>
        <Title removeSideBar value={t("menu:Notifications")} />
        <Switch
          label={t("menu:FeaturedStories")}
          accessibilityLabel={`notification toggle is ${isFsSubscribed ? "active" : "inactive"} for ${t("menu:FeaturedStories")}`}
          isOn={isFsSubscribed}
          onToggle={onSubscribeFeatureStory}
        />
        {link("FollowByAuthor", t("menu:FollowByAuthor"))}
        {link("FollowBySections", t("menu:FollowBySections"))}
        {link("FollowByShows", t("menu:FollowByShows"))}
      </View>
    </ScrollPage>
  );
}
