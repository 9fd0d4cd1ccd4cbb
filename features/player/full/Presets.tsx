import { StyleSheet } from "react-native";

import { HorizontalScroll } from "../../../components/HorizontalScroll";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";

interface PresetsProps {
  values: readonly number[];
  value: number;
  /** Returns the accessibility label of a value. */
  getLabel: (value: number) => string;
  hint?: string;
  onChange: (value: number) => void;
}

/** A row of buttons with preset values. */
export function Presets({ values, value, getLabel, hint, onChange }: PresetsProps) {
  const { colors } = useTheme();
  const { minTouchSize } = useSpacing();
  return (
    <HorizontalScroll itemWidth={minTouchSize + 4}>
      {values.map((preset) => {
        const isSelected = preset === value;
        return (
          <PressableOpacity
            key={preset}
            accessibilityLabel={getLabel(preset)}
            accessibilityHint={hint}
            aria-pressed={isSelected}
            onPress={() => onChange(preset)}
            style={[
              styles.preset,
              {
                width: minTouchSize + 4,
                height: minTouchSize + 4,
                backgroundColor: isSelected ? colors.ACCENT.accent9 : "#3a3a3a",
              },
            ]}
          >
            <Text variant="medium.h8" style={{ color: isSelected ? colors.buttonText : "#fff" }}>
              {preset}
            </Text>
          </PressableOpacity>
        );
      })}
    </HorizontalScroll>
  );
}

const styles = StyleSheet.create({ preset: { borderRadius: 99, alignItems: "center", justifyContent: "center" } });
