import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { SearchInput } from "../../../components/SearchInput";
import { Slider } from "../../../components/Slider";
import { GetIcon } from "../../../components/icons/GetIcon";
import { OptionsMenu, type MenuOption } from "../../../components/overlay/OptionsMenu";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { KitSection, Note } from "../KitSection";

const sortOptions: readonly MenuOption<"Oldest" | "Newest">[] = [
  { key: "Oldest", label: "Oldest" },
  { key: "Newest", label: "Newest" },
];
const commentOptions: readonly MenuOption<"Edit" | "Report" | "Delete">[] = [
  { key: "Edit", label: "Edit", icon: "edit|Feather" },
  { key: "Report", label: "Report this comment to the newsroom", icon: "flag|Feather" },
  { key: "Delete", label: "Delete", icon: "trash-2|Feather", isDanger: true },
];

export function SliderAndMenuExamples() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const [seconds, setSeconds] = useState(80);
  const [speed, setSpeed] = useState(1);
  const [size, setSize] = useState(1);
  const [searchKey, setSearchKey] = useState("");
  const [sortOrder, setSortOrder] = useState<string>();
  const [lastAction, setLastAction] = useState("Nothing chosen yet");

  return (
    <>
      <KitSection name="Slider" note="Steps and their names are optional. Arrow keys and screen readers move it too.">
        <Slider
          label="Position"
          valueText={`${Math.round(seconds)} seconds`}
          value={seconds}
          max={240}
          onChange={setSeconds}
        />
        <View>
          <Text variant="regular.h8">{`${speed}x`}</Text>
          <Slider label="Speed" value={speed} min={0.2} max={3} step={0.1} onSlide={setSpeed} onChange={setSpeed} />
        </View>
        <Slider
          label={t("menu:selectFontSize")}
          value={size}
          min={0.5}
          max={1.5}
          step={0.5}
          marks={[
            { value: 0.5, label: t("menu:Small") },
            { value: 1, label: t("menu:Regular") },
            { value: 1.5, label: t("menu:Large") },
          ]}
          onChange={setSize}
        />
        <View style={{ padding: space.md, backgroundColor: colors.ACCENT.accent9 }}>
          <Slider
            label="On a coloured background"
            value={seconds}
            max={240}
            onChange={setSeconds}
            color={colors.buttonText}
          />
        </View>
        <Slider label="Nothing to choose" value={0} max={0} onChange={setSeconds} />
      </KitSection>

      <KitSection name="SearchInput" note="Calls onSearch on every keystroke. Debounce it before sending requests.">
        <SearchInput
          placeholder={t("settings:SearchAuthor")}
          searchKey={searchKey}
          onSearch={setSearchKey}
          onSubmit={setLastAction}
        />
      </KitSection>

      <KitSection name="OptionsMenu" note="Opens below its button, or above it if there is more space.">
        <View style={styles.row}>
          <OptionsMenu label={t("textinput:SortBy")} options={sortOptions} onSelect={setSortOrder}>
            {(isOpen) => (
              <>
                <Text variant="medium.h7">{sortOrder ?? t("textinput:SortBy")}</Text>
                {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.NEUTRAL.neutral11, 14, {
                  marginLeft: space.xs,
                })}
              </>
            )}
          </OptionsMenu>
          <OptionsMenu label="Comment options" options={commentOptions} onSelect={setLastAction}>
            {GetIcon("dots-vertical|MaterialCommunityIcons", colors.NEUTRAL.neutral11, 24)}
          </OptionsMenu>
        </View>
        <Note>{lastAction}</Note>
      </KitSection>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", justifyContent: "space-between" } });
