import { StyleSheet } from "react-native";

import { Press } from "../../../components/Press";
import { Strip } from "../../../components/Strip";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";

interface PresetsProps {
  values: readonly number[];
  value: number;
  /** What a screen reader says of each. */
  labelOf: (value: number) => string;
  hint?: string;
  onChange: (value: number) => void;
}

/** Values to choose with one tap. */
export function Presets({ values, value, labelOf, hint, onChange }: PresetsProps) {
  const { colors } = useTheme();
  const { touch } = useRhythm();
  return (
    <Strip width={touch + 4}>
      {values.map((preset) => {
        const isChosen = preset === value;
        return (
          <Press
            key={preset}
            accessibilityLabel={labelOf(preset)}
            accessibilityHint={hint}
            aria-pressed={isChosen}
            onPress={() => onChange(preset)}
            style={[
              styles.preset,
              { width: touch + 4, height: touch + 4, backgroundColor: isChosen ? colors.ACCENT.accent9 : "#3a3a3a" },
            ]}
          >
            <Text set="medium.h8" style={{ color: isChosen ? colors.buttonText : "#fff" }}>
              {preset}
            </Text>
          </Press>
        );
      })}
    </Strip>
  );
}

const styles = StyleSheet.create({ preset: { borderRadius: 24, alignItems: "center", justifyContent: "center" } });
