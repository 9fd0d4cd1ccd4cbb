import { useNavigation } from "@react-navigation/native";
import { ScrollView, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { Choices } from "../../components/form/Choices";
import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { SampleStory } from "./SampleStory";
import { useAppearanceSettingsHook } from "./useAppearanceSettingsHook";

/** How the app looks, reads and moves. Each choice shows at once, on this page too. */
export function AppearanceSettings() {
  const { goBack } = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const { headline } = useTextLevels();
  const settings = useAppearanceSettingsHook();

  return (
    <ContainerView>
      <ScrollView
        style={{ backgroundColor: colors.white }}
        contentContainerStyle={{ padding: space.edge, gap: space.edge }}
      >
        <View style={{ flexDirection: "row", alignItems: "center" }}>
          <Press
            aria-label={t("header:back")}
            onPress={goBack}
            style={{ minWidth: touch, minHeight: touch, justifyContent: "center" }}
          >
            {GetIcon("chevron-left|Feather", colors.NEUTRAL.neutral12)}
          </Press>
          <Text accessibilityRole="header" aria-level={1} set={`bold.${headline}`}>
            {t("menu:Appearance")}
          </Text>
        </View>
        {settings.map(({ title, choices }) => (
          <View key={title} style={{ gap: space.near }}>
            <Title value={title} smallFont />
            <Choices
              label={title}
              choices={choices.map(({ label }) => label)}
              chosen={choices.find(({ isChosen }) => isChosen)?.label}
              onChoose={(chosen) => choices.find(({ label }) => label === chosen)?.choose()}
            />
          </View>
        ))}
        <View style={{ borderTopWidth: 1, borderTopColor: colors.border, paddingTop: space.edge }}>
          <SampleStory />
        </View>
      </ScrollView>
    </ContainerView>
  );
}
