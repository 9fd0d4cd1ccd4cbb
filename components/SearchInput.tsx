import { useRef, useState } from "react";
import { StyleSheet, View, type TextInput as SystemTextInput } from "react-native";

import { useTranslation } from "../i18n/useTranslation";
import { useFontSizesByRole } from "../theme/useFontSizesByRole";
import { useFontStyleHooks } from "../theme/useFontStyleHooks";
import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { PressableOpacity } from "./PressableOpacity";
import { GetIcon } from "./icons/GetIcon";
import { TextInput } from "./text/TextInput";

interface SearchInputProps {
  /** Also the accessibility label. */
  placeholder: string;
  /** Text in the field, which is the text to search for. */
  searchKey: string;
  /** Called on every keystroke, so debounce any requests. */
  onSearch: (text: string) => void;
  /** Called by the clear button. Clears the text by default. */
  onClearSearch?: () => void;
  /** Shows the clear button. By default, it is shown if there is a text. */
  isClearable?: boolean;
  /** Called when the user presses the search or Enter key. */
  onSubmit?: (text: string) => void;
  autoFocus?: boolean;
}

export function SearchInput({
  placeholder,
  searchKey,
  onSearch,
  onClearSearch = () => onSearch(""),
  isClearable = searchKey !== "",
  onSubmit,
  autoFocus,
}: SearchInputProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, corner, scale, minTouchSize } = useSpacing();
  const { text: textFontSize } = useFontSizesByRole();
  const input = useRef<SystemTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const focusRing = isFocused && {
    outlineStyle: "solid" as const,
    outlineWidth: 2,
    outlineColor: colors.ACCENT.accent8,
  };

  const clearSearch = () => {
    onClearSearch();
    input.current?.focus();
  };
  return (
    <View
      accessibilityRole="search"
      style={[
        styles.frame,
        {
          minHeight: minTouchSize + 4,
          paddingLeft: space.md,
          gap: space.sm,
          borderRadius: corner.card,
          borderColor: colors.NEUTRAL.neutral8,
          backgroundColor: colors.white,
        },
        focusRing,
      ]}
    >
      {GetIcon("search|Feather", colors.NEUTRAL.neutral11, 20)}
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.NEUTRAL.neutral11}
        value={searchKey}
        onChangeText={onSearch}
        onSubmitEditing={() => onSubmit?.(searchKey)}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="search"
        enterKeyHint="search"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          typography.regular[textFontSize],
          styles.input,
          { minHeight: minTouchSize, color: colors.NEUTRAL.neutral12 },
        ]}
      />
      {isClearable ? (
        <PressableOpacity
          accessibilityLabel={t("search:clearField")}
          accessibilityHint={t("search:clearFieldHint")}
          onPress={clearSearch}
          style={[styles.clear, { width: minTouchSize, height: minTouchSize }]}
        >
          <View
            style={[styles.disc, { width: scale(26), height: scale(26) }, { backgroundColor: colors.NEUTRAL.neutral4 }]}
          >
            {GetIcon("x|Feather", colors.NEUTRAL.neutral12, 16)}
          </View>
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: "row", alignItems: "center", borderWidth: 1 },
  input: { flex: 1, minWidth: 0, padding: 0, outlineWidth: 0 },
  clear: { alignItems: "center", justifyContent: "center" },
  disc: { borderRadius: 99, alignItems: "center", justifyContent: "center" },
});
