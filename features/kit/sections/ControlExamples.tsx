import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { Button } from "../../../components/Button";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { Tabs } from "../../../components/Tabs";
import { Title } from "../../../components/Title";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { KitSection } from "../KitSection";

const buttonIcon = require("../../../src/assets/icons/show_white.png");
const iconNames = [
  "home-outline|Ionicons",
  "search|Feather",
  "bookmark-o|FontAwesome",
  "podcast|FontAwesome5",
  "lock|EvilIcons",
  "sharealt|AntDesign",
  "quote-a-left|Fontisto",
  "reply|Entypo",
  "lock|SimpleLineIcons",
  "typewriter|MaterialCommunityIcons",
  "article|MaterialIcons",
];

export function ControlExamples() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const [tab, setTab] = useState("stories");
  const subscribeLabel = t("common:SubscribeNow");

  return (
    <>
      <KitSection
        name="Button"
        note="Use one filled button per view. Use small buttons in rows and headers, and a full-width button at the end of a form. The label names the action."
      >
        <View style={[styles.row, { gap: space.md }]}>
          <Button padding value={subscribeLabel} />
          <Button padding border value={t("header:Gift")} />
          <Button padding disabled value={subscribeLabel} accessibilityLabel={`${subscribeLabel}, disabled`} />
          <Button padding loader value={subscribeLabel} accessibilityLabel={`${subscribeLabel}, working`} />
          <Button padding noRadius value={t("common:ViewAll")} />
        </View>
        <View>
          <Button fullWidth value={subscribeLabel} accessibilityHint="Opens the plans" />
          <Button fullWidth lightFont border icon={buttonIcon} value={t("common:Continue")} />
          <Button fullWidth disabled border value={t("common:Continue")} accessibilityLabel="Continue, disabled" />
          <Button fullWidth loader value={t("common:Continue")} accessibilityLabel="Continue, working" />
        </View>
      </KitSection>

      <KitSection
        name="PressableOpacity"
        note="For everything else that can be pressed. Dims while pressed and shows a focus ring for keyboard users."
      >
        <PressableOpacity
          accessibilityLabel={t("common:ViewAll")}
          style={[styles.row, { minHeight: minTouchSize, gap: space.xs }]}
        >
          <Text variant="semiBold.h7" tone="accent">
            {t("common:ViewAll")}
          </Text>
          {GetIcon("chevron-right|Feather", colors.ACCENT.accent11, 18)}
        </PressableOpacity>
      </KitSection>

      <KitSection name="Title" note="Section heading. Keeps the text and capitalisation you pass in.">
        <Title value={t("common:YouMayAlsoLike")} bigFont />
        <Title value={t("common:YouMayAlsoLike")} />
        <Title value={t("common:YouMayAlsoLike")} smallFont />
        <Title value={t("common:YouMayAlsoLike")} removeSideBar />
      </KitSection>

      <KitSection name="Tabs">
        <Tabs
          active={tab}
          setActive={setTab}
          tabs={[
            { key: "stories", value: t("common:LatestVideos") },
            { key: "shows", value: t("common:OtherShows") },
            { key: "read", value: t("common:AlsoRead") },
          ]}
        />
      </KitSection>

      <KitSection
        name="GetIcon"
        note='GetIcon("search|Feather", colour, size). An icon font loads when one of its icons first renders. Until then, the icon’s space stays empty.'
      >
        <View style={[styles.row, { gap: space.md }]}>
          {iconNames.map((iconName) => (
            <View key={iconName}>{GetIcon(iconName, colors.NEUTRAL.neutral12, 26)}</View>
          ))}
        </View>
      </KitSection>

      <KitSection name="ActivityIndicator">
        <View style={[styles.row, { gap: space.xl }]}>
          <ActivityIndicator />
          <ActivityIndicator size={32} color={colors.red} />
        </View>
      </KitSection>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" } });
