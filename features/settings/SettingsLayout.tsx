import { View } from "react-native";

import { LinkRow } from "../../components/LinkRow";
import { ScrollPage } from "../../components/ScrollPage";
import { Title } from "../../components/Title";
import { RadioGroup } from "../../components/form/RadioGroup";
import { Switch } from "../../components/form/Switch";
import { Text } from "../../components/text/Text";
import { chosenAppearance } from "../../data/state/globalState";
import { useTranslation } from "../../i18n/useTranslation";
import { changeAndSyncSetting } from "../../theme/appearance/changeSetting";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

type SettingsPage = "AppAppearance" | "ManageNewsletter" | "FollowByAuthor" | "FollowBySections" | "FollowByShows";

interface SettingsLayoutProps {
  onOpen: (page: SettingsPage) => void;
  /** "Fs" means featured stories: true if the user gets push notifications about them. */
  isFsSubscribed: boolean;
  /** Turns push notifications for featured stories on or off. */
  onSubscribeFeatureStory: () => void;
}

export function SettingsLayout({ onOpen, isFsSubscribed, onSubscribeFeatureStory }: SettingsLayoutProps) {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { space } = useSpacing();
  const { colorMode = isDark ? "dark" : "light" } = chosenAppearance.useValue();

  const renderLink = (page: SettingsPage, label: string) => (
    <LinkRow
      label={label}
      trailingText={t("ViewAll")}
      accessibilityLabel={`${t("ViewAll")} ${label} page`}
      accessibilityHint={`shows you the ${label} page`}
      onPress={() => onOpen(page)}
    />
  );
  return (
    <ScrollPage showCTA pageName="Settings">
      <View style={{ gap: space.sm }}>
        <Title removeSideBar value={t("menu:Appearance")} />
        <Text variant="regular.text">{t("menu:theme")}</Text>
        <RadioGroup
          variant="segments"
          label={t("menu:theme")}
          options={[
            { value: "dark", label: t("menu:Dark") },
            { value: "light", label: t("menu:Light") },
            { value: "system", label: t("menu:System") },
          ]}
          selected={colorMode}
          onSelect={(mode) => changeAndSyncSetting("colorMode", mode)}
        />
        {renderLink("AppAppearance", t("menu:accessibility"))}
      </View>
      <View style={{ gap: space.sm }}>
        <Title removeSideBar value={t("menu:Newsletters")} />
        {renderLink("ManageNewsletter", t("menu:ManageNewsletters"))}
      </View>
      <View style={{ gap: space.sm }}>
        <Title removeSideBar value={t("menu:Notifications")} />
        <Switch
          label={t("menu:FeaturedStories")}
          accessibilityLabel={`notification toggle is ${isFsSubscribed ? "active" : "inactive"} for ${t("menu:FeaturedStories")}`}
          isOn={isFsSubscribed}
          onToggle={onSubscribeFeatureStory}
        />
        {renderLink("FollowByAuthor", t("menu:FollowByAuthor"))}
        {renderLink("FollowBySections", t("menu:FollowBySections"))}
        {renderLink("FollowByShows", t("menu:FollowByShows"))}
      </View>
    </ScrollPage>
  );
}
