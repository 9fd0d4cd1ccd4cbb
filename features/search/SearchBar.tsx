import { useNavigation } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { SearchInput } from "../../components/SearchInput";
import { GetIcon } from "../../components/icons/GetIcon";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

interface SearchBarProps extends Omit<ComponentProps<typeof SearchInput>, "placeholder"> {
  isListening: boolean;
  onToggleVoiceInput: () => void;
}

export function SearchBar({ isListening, onToggleVoiceInput, ...inputProps }: SearchBarProps) {
  const { goBack } = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const controlSize = { width: minTouchSize, height: minTouchSize };
  return (
    <View
      style={[
        styles.bar,
        { paddingVertical: space.sm, borderBottomColor: colors.border, backgroundColor: colors.white },
      ]}
    >
      <PressableOpacity
        accessibilityLabel={t("search:back")}
        accessibilityHint={t("search:backHint")}
        onPress={goBack}
        style={[styles.control, controlSize]}
      >
        {GetIcon("chevron-left|Feather", colors.NEUTRAL.neutral12, 24)}
      </PressableOpacity>
      <View style={styles.field}>
        <SearchInput placeholder={t("search:Search")} {...inputProps} />
      </View>
      <PressableOpacity
        accessibilityLabel={t("search:voice")}
        accessibilityHint={t("search:voiceHint")}
        aria-pressed={isListening}
        onPress={onToggleVoiceInput}
        style={[styles.control, controlSize]}
      >
        {GetIcon("mic|Feather", isListening ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral12, 22)}
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1 },
  field: { flex: 1 },
  control: { alignItems: "center", justifyContent: "center" },
});
